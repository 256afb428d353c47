import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { Goods, GoodsName } from '../record/goods';
import { Color } from '../ui/enums';
import { goodsLooks } from '../ui/goodsLooks';
import { playOnce } from '../ui/playOnce';
import { type Card, showCard } from '../ui/popUps/showCard';

interface Look {
  card: Pick<Card, 'panel' | 'backdrop' | 'speaker' | 'layout' | 'button'>;
  /** The middle of the icons' row. */
  y: number;
  /** From one icon to the next; left out, each takes the room that it needs. */
  gap?: number;
  /** The amounts stand beside the icons; else below them. */
  isBeside?: boolean;
  /** A fanfare over the lowered music, and confetti when it has opened. */
  isGrand?: boolean;
}

const sheet = {
  backdrop: 'horse_care_reward_bg',
  button: 'horse_care_reward_btn_claim',
  layout: { panel: 30, text: -77, textSize: 28, button: 126, wrap: 500 },
};

const arrival = (place: string, speaker: string): Look => ({
  card: {
    panel: `${place}_popup`,
    backdrop: `${place}_popup_bg`,
    speaker: { picture: speaker, x: 884 },
    button: 'daily_reward_btn_claim',
    layout: { panel: 9, text: 42, textSize: 30, button: 220 },
  },
  y: 127,
  gap: 160,
  isBeside: true,
  isGrand: true,
});

const looks = {
  bushland: { card: { ...sheet, panel: 'bushland_reward_popup', layout: { ...sheet.layout, panel: 9 } }, y: 0, gap: 100 },
  lakeDock: arrival('lake_dock', 'sailor_character'),
  airport: arrival('airport', 'pilot_character'),
  challenge: {
    card: {
      panel: 'popup_daily_challenge_reward_popup',
      backdrop: 'popup_daily_challenge_reward_bg',
      button: 'popup_daily_challenge_reward_btn_claim',
      layout: { panel: 0, text: 20, textSize: 32, button: 215, wrap: 518 },
    },
    y: 120,
    isBeside: true,
    isGrand: true,
  },
  care: { card: { ...sheet, panel: 'horse_care_reward_popup', speaker: { picture: 'character16_2', x: 820 } }, y: 0, gap: 100 },
  letter: {
    card: { ...sheet, panel: 'horse_care_reward_popup', speaker: { picture: 'character1_17', x: 820, isMirrored: true } },
    y: 0,
    gap: 100,
  },
} satisfies Record<string, Look>;

type RewardLook = keyof typeof looks;

export interface Rewards {
  /** What the player has got: it is hers already. */
  goods: Goods;
  look: RewardLook;
  text?: string;
  draw?: (panel: Group) => void;
  /** The card has grown: a bar on it can fill. */
  onOpen?: (panel: Group) => void;
}

/** So many milliseconds the music stays low: until the card has grown. */
const fanfare = 800;

/** Side by side around the middle, however long their amounts are. */
function lineUp(icons: readonly Group[]): void {
  const apart = 24;
  let left = -(icons.reduce((sum, { width }) => sum + width, 0) + apart * (icons.length - 1)) / 2;
  for (const icon of icons) {
    icon.x = left - icon.getLocalBounds().x;
    left += icon.width + apart;
  }
}

/** Shows on a card what the player has earned; at Claim it flies off, one after the other. */
export function showRewards(game: Game, { goods, look, text, draw, onOpen }: Rewards, onEnd: () => void): void {
  const { clock, loopSoundManager, pageTimers, sounds, soundVolume: volume } = game;
  const { card, y, gap, isBeside, isGrand }: Look = looks[look];
  const earned = Object.entries(goods) as [GoodsName, number][];
  const icons: Group[] = [];

  const flyOff = (close: () => void) => {
    const icon = icons.shift();
    if (!icon) {
      close();
      return;
    }
    sounds.play('popup_daily_challenge_reward_item_sound', { volume });
    playOnce('popup_daily_challenge_reward_animation', icon.parent!, icon, 20);
    clock.tween(icon, { y: icon.y - 100, alpha: 0 }, 300, { ease: 'Exponential.Out', onEnd: () => flyOff(close) });
  };

  showCard(
    game,
    {
      ...card,
      text,
      mustPress: true,
      beforeClose: flyOff,
      draw(panel) {
        for (const [at, [name, amount]] of earned.entries()) {
          const icon = new Group({ x: gap && gap * (at - (earned.length - 1) / 2), y, parent: panel });
          icons.push(icon);
          const { picture: large, icon: key = large } = goodsLooks[name];
          const picture = new Picture(key, { x: isBeside ? -22 : 0, anchor: 0.5, parent: icon });
          const place = isBeside ? { x: picture.width / 2 - 18, anchor: { x: 0, y: 0.5 } } : { y: 64, anchor: 0.5 };
          new Label(isBeside ? amount : `+${amount}`, { ...place, size: isBeside ? 32 : 39, fill: Color.ORVIA_DARK_PURPLE, parent: icon });
        }
        if (!gap) lineUp(icons);
        draw?.(panel);
      },
      onOpen(panel) {
        if (isGrand) {
          sounds.play('confetti_sound');
          playOnce('popup_daily_challenge_reward_explosion', panel, { x: 0, y: 0 }, 20);
        }
        onOpen?.(panel);
      },
    },
    onEnd,
  );
  sounds.play('popup_daily_challenge_reward_open_popup_audio', { volume });
  if (!isGrand) return;
  loopSoundManager.setMusicVolume('reduced');
  pageTimers.after(fanfare, loopSoundManager, () => loopSoundManager.setMusicVolume('normal'));
  sounds.play('popup_daily_challenge_completed_sound', { volume });
}
