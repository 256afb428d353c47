import type { CollisionZone, Polygon } from './StartFields';

/** Where nothing can be built on the valley, 4000 by 2000 units and from x 4000 on its widened part. */
export const mapCollision: Record<CollisionZone, Polygon> = {
  map_bounds: [
    ...[0, 0, 0, 483, 130, 480, 557, 305, 968, 238, 1250, 250, 1484, 397, 1622, 526, 2007, 580, 2197, 633],
    ...[2321, 576, 2613, 584, 2865, 700, 3136, 684, 4000, 1029, 4000, 0],
  ],
  map_bounds_botleft: [0, 1714, 0, 2000, 1400, 2000],
  map_bounds_botright: [2000, 1996, 3465, 1924, 3993, 1893, 4000, 2000],
  ranch: [2813, 852, 2812, 1003, 3046, 1145, 3272, 1149, 3422, 1090, 3486, 1106, 3583, 1043, 3509, 984, 3583, 779, 3186, 615],
  map_expansion_bounds_top: [
    ...[4000, 926, 4543, 670, 4766, 689, 4940, 814, 5186, 896, 5406, 897, 5993, 894],
    ...[5983, 799, 5419, 772, 5161, 736, 4988, 657, 4735, 593, 4687, 534, 5414, 3, 4007, 8],
  ],
  map_expansion_bounds_bottom: [4000, 1931, 5262, 1876, 5738, 1717, 6000, 1725, 6000, 2000, 4000, 2000],
};
