import type { PointData } from 'pixi.js';
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { MapView } from '../map/MapView';
import { Color } from '../ui/enums';
import { playForever } from '../ui/playForever';
import type { WaitingGift } from './WaitingGift';

interface Lesson {
  /** Darkens all but the butterflies. */
  veil: 'walkthrough_bg_collect_butterflies' | 'walkthrough_collect_butterflies_home';
  /** The point of the map that has to be in the middle for that. */
  place: PointData;
  /** Whether she hasn't learnt it elsewhere since. */
  isDue: () => boolean;
}

const priority = 130;
/** At this scale of the map the butterflies stand in the veil's opening. */
const veilScale = 0.8;
const words = 'Great!\nCollect the butterflies\nand unlock new scenes!';

/** Shows a player her first butterflies, as soon as nothing else is open. It ends when she takes them. */
export function teachButterflies(game: Game, map: MapView, gift: WaitingGift, { veil, place, isDue }: Lesson): void {
  const { clock, game_width: width, game_height: height, input } = game;
  const lock = 'the first butterflies';
  const begin = async () => {
    input.lock(lock);
    map.camera.zoomTo(veilScale);
    await map.camera.glideTo(place, 800, 'Linear');
    // Not a layer that keeps presses from all below it, since the butterflies stand on the map.
    const layer = new Group({ parent: game.hud });
    game.popUps.add(layer);
    gift.once('destroyed', () => layer.destroy());
    pressable(gift, { priority: priority + 1 });
    const middle = { x: width / 2, y: height / 2, anchor: 0.5, parent: layer };
    const dark = new Picture(veil, { ...middle, width, height, alpha: 0 });
    pressable(dark, { priority });
    clock.tween(dark, { alpha: 1 }, 300);
    playForever('arrow_animation', 15, { ...middle, x: middle.x - 33, y: middle.y - 65, anchor: { x: 1, y: 0.5 } });
    const bubble = new Picture('walkthrough_text_bg_scene', { ...middle, y: middle.y - 206 });
    new Label(words, { size: 24, fill: Color.ORVIA_BROWN, wrap: 300, x: -45, anchor: 0.5, parent: bubble });
    input.unlock(lock);
  };
  const waiting = clock.every(200, () => {
    const isOver = gift.destroyed || !isDue();
    if (!isOver && (game.popUps.isOpen || input.isLocked)) return;
    waiting.stop();
    if (!isOver) void begin();
  });
}
