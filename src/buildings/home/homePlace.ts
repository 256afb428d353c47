/** The place of every Home in its valley, and the ground that it takes up. */
export const homePlace = { x: 2525, y: 740 };
export const homeGround = { footprint: [2302, 764, 2550, 911, 2719, 811, 2443, 684] };
