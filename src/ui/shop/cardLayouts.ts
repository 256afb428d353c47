import { Color } from '../enums';

/** Heights on a card, from its middle. */
interface CardLayout {
  name: { y: number; size: number; fill: string };
  /** The middle of the picture, and the box into which it fits. */
  picture: { y: number; width: number; height: number };
  /** Price and reward. */
  values: number;
  line: number;
  button: number;
  /** How wide texts may be. */
  wrap: number;
  /** The same for a price that stands on a plate. */
  plate?: number;
}

const tall: CardLayout = {
  name: { y: -203, size: 34, fill: '#fff6e3' },
  picture: { y: -75, width: 270, height: 175 },
  values: 54,
  line: 130,
  button: 198,
  wrap: 290,
};

/** A banner may lie over the line. */
const bannered: CardLayout = { ...tall, line: 144 };

/** Where everything stands, by the frame of the card. */
export const cardLayouts = {
  mapSB_frame: tall,
  mapSB_frame_special: bannered,
  mapSB_frame_premium: bannered,
  shop_card_frame: {
    name: { y: -160, size: 42, fill: Color.ORVIA_BROWN },
    picture: { y: -38, width: 210, height: 170 },
    values: 137,
    line: 100,
    button: 196,
    wrap: 200,
    plate: 140,
  },
} satisfies Record<string, CardLayout>;

export type CardFrame = keyof typeof cardLayouts;
