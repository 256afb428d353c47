import { centred } from '../../engine/positions';
import type { WalkthroughStepRecord } from '../../record';

interface Point {
  x: number;
  y: number;
}

/** The side of its target on which a step's arrow and bubble stand; "hide" puts the bubble on the target itself. */
export type Side = 'left' | 'up' | 'right' | 'down' | 'hide';

export interface BubbleRequest {
  step: WalkthroughStepRecord;
  id: string;
  /** The point of the screen that the step is about. */
  target: Point;
  angle: Side;
  bubbleNextToArrow: boolean;
  game: { game_width: number; game_height: number };
}

/** Where the text of a step stands, and in what. */
interface BubbleLayout extends Point {
  picture: string;
  /** From the middle of the bubble. */
  text: Point & { wrap: number };
  /** The step's own picture: in the bubble, or on the screen beneath it. */
  image?: Point & { key: string; isInside: boolean };
}

const besideArrow: Record<Side, Point> = {
  left: { x: -322, y: 0 },
  up: { x: 0, y: -202 },
  right: { x: 322, y: 0 },
  down: { x: 0, y: 202 },
  hide: { x: 0, y: 0 },
};

const wheel = 'first_spin_the_wheel';

/** The steps that explain a mini-game by a picture of it. */
const miniGames = ['match3', 'mahjong', 'dungeon', 'memory', 'crossWord', 'bubleShooter'].map((game) => `first_time_${game}`);

export function bubbleLayout(request: BubbleRequest): BubbleLayout {
  const { step, id, game } = request;
  const { inPopUp_pic: image, bg } = step;
  const isMiniGame = miniGames.includes(id);
  const isInside = isMiniGame || id === wheel;
  let text = { x: -61, y: 0, wrap: 253 };
  if (bg === 'scene') text = { x: -52, y: 3, wrap: 300 };
  if (image) text.wrap = isInside ? 400 : 390;
  if (bg === 'noAvatar' || id === wheel) text.x = 0;
  if (isMiniGame) Object.assign(text, { x: -15, y: 125 });
  return {
    ...bubblePlace(request),
    picture: image ? 'walkthrough_funHouse_games_popUp' : id === wheel ? 'walkthrough_funHouse_first_spin' : `walkthrough_text_bg_${bg}`,
    text,
    image: image && { key: image.key, ...(isInside ? { x: -10, y: -20 } : centred(game, image.x, image.y)), isInside },
  };
}

function bubblePlace({ step, id, target, angle, bubbleNextToArrow, game }: BubbleRequest): Point {
  const own = step.message_bg_possition ?? target;
  if (id === wheel) return centred(game, own.x - 40, own.y);
  const { x, y } = besideArrow[angle];
  // The scene's bubble is wider; nearer, its text would lie under the arrow.
  const further = step.bg === 'scene' ? 20 * Math.sign(x) : 0;
  const place = bubbleNextToArrow ? { x: target.x + x + further, y: target.y + y } : own;
  return id === 'food_progress' ? { x: target.x + 300, y: place.y } : { x: place.x, y: place.y };
}
