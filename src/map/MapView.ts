import type { Container } from 'pixi.js';
import { Group } from '../engine/Group';
import type { View } from '../engine/input/PanZoom';
import type { Pointer } from '../engine/input/Pointer';
import { type Pressable, pressable } from '../engine/input/Pressable';
import { Picture } from '../engine/Picture';
import { Signal } from '../engine/Signal';
import type { Game } from '../Game';
import { type Ground, overlap } from './footprint';
import { MapCamera } from './MapCamera';
import { Marks } from './Marks';
import { Selection } from './Selection';

/** What takes up ground, by how it gets on with buildings and paths. */
type GroundKind = 'zones' | 'bushland' | 'buildings' | 'home' | 'paths';

/** The ground that a building or a path can't stand on. */
const taken: Record<'buildings' | 'paths', readonly GroundKind[]> = {
  buildings: ['zones', 'buildings', 'home', 'bushland'],
  paths: ['zones', 'bushland', 'home', 'paths'],
};

/** Before the Home, where every visit begins. */
const entrance = { x: 2499, y: 675 };
const firstScale = 0.8;

/** The valley's land with all that stands on it. It knows nothing of buying, building and selling. */
export class MapView {
  readonly root: Group;
  /** From below; positions in them are map units. */
  readonly layers: Record<'ground' | 'paths' | 'bushland' | 'buildings' | 'placing' | 'marks' | 'sky', Group>;
  readonly camera: MapCamera;
  readonly marks: Marks;
  readonly selection = new Selection();
  readonly grounds: Record<GroundKind, Set<Ground>>;
  /** The land, or something that stands on it, is about to answer a tap. */
  readonly tapped = new Signal();

  constructor(
    readonly game: Game,
    readonly size: View,
  ) {
    this.root = new Group({ label: 'map', parent: game.world });
    this.root.isRenderGroup = true;
    const layer = (label: string) => new Group({ label, parent: this.root });
    this.layers = {
      ground: layer('ground'),
      paths: layer('paths'),
      bushland: layer('bushland'),
      buildings: layer('buildings'),
      placing: layer('placing'),
      marks: layer('marks'),
      sky: layer('sky'),
    };
    const zones = Object.values(game.map_collision).map((footprint) => ({ footprint }));
    this.grounds = { zones: new Set(zones), bushland: new Set(), buildings: new Set(), home: new Set(), paths: new Set() };
    this.camera = new MapCamera(game, this.root, size);
    this.marks = new Marks(this.camera, this.root);
    this.drawLand();
    this.camera.show(entrance, firstScale);
    game.popUps.opened.addUntilGone(() => this.selection.release(), this.root);
  }

  update(): void {
    this.camera.update();
    // What is carried over the map takes its bubble along.
    if (this.camera.isHeld) this.marks.arrange();
  }

  /** Puts something that is never moved among the buildings, which lie in front of each other by their y. */
  stand(node: Container, { depth = 0, ground, kind = 'buildings' }: { depth?: number; ground?: Ground; kind?: GroundKind } = {}): void {
    this.layers.buildings.addChild(node);
    node.zIndex = node.y + depth;
    if (ground) this.occupy(kind, ground, node);
  }

  /** Takes up ground for as long as a display object is there. */
  occupy(kind: GroundKind, ground: Ground, owner: Container): void {
    this.grounds[kind].add(ground);
    owner.once('destroyed', () => this.grounds[kind].delete(ground));
  }

  /** Whether a building or a path can stand on this ground. */
  isFree(kind: 'buildings' | 'paths', ground: Ground): boolean {
    return this.obstacles(kind, ground).length === 0;
  }

  /** The ground of all that is in its way. */
  obstacles(kind: 'buildings' | 'paths', ground: Ground): Ground[] {
    return taken[kind].flatMap((other) => [...this.grounds[other]].filter((one) => one !== ground && overlap(ground, one)));
  }

  /** Calls back for taps on something that stands on the map; a finger that drags the map with it doesn't tap. */
  onTap(node: Container, run: (pointer: Pointer) => void, { priority = 101, exact = true } = {}): Pressable {
    const press = pressable(node, { priority, exact });
    press.onUp.add((pointer, isOver) => {
      if (!isOver || !pointer.isTap || this.camera.hasPinched || this.game.input.isLocked) return;
      this.tapped.dispatch();
      run(pointer);
    });
    return press;
  }

  private drawLand(): void {
    const land = new Picture('map', { parent: this.layers.ground });
    // They share a column, so that no gap opens between them.
    if (this.size.width > land.width) new Picture('map2', { x: 3999, parent: land });
    pressable(land, { area: land.getLocalBounds().rectangle }).onTap.add(() => {
      if (this.camera.hasPinched) return;
      this.tapped.dispatch();
      this.selection.select(null);
    });
  }
}
