import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { type GlobalRecord, row, rows } from '../../record';
import { Color } from '../../ui/enums';
import { showCard } from '../../ui/popUps/showCard';
import { SegmentBar } from '../../ui/SegmentBar';

/** The ranch is found in the first chapter's fifth scene. */
const goal = 5;
const scene = 90;

/** How far the player is on her way there: the scene whose first clue she has, and a half when she has both. */
function wayToRanch({ chapters }: Pick<GlobalRecord, 'chapters'>): number {
  const scenes = rows(row(chapters, 1).levels).slice(0, goal);
  const firstLocked = scenes.findIndex(({ locked }) => locked);
  const last = firstLocked === -1 ? goal : firstLocked;
  const [first, second] = scenes[last - 1]?.clues ?? [];
  if (!first?.found) return Math.max(0, last - 0.5);
  return last + (second?.found && last < goal ? 0.5 : 0);
}

/** Before the ranch opens: what waits there, and how far it still is. */
export function showReminder(game: Game, onClose: () => void): void {
  const way = wayToRanch(game.config.global);
  const reached = Math.floor(way);
  showCard(
    game,
    {
      panel: 'ranch_reminder_popup',
      backdrop: 'horse_care_reward_bg',
      speaker: { picture: 'character16_2', x: 880 },
      closesAfter: 1500,
      reach: 232,
      draw(panel) {
        const written = { anchor: 0.5, parent: panel };
        new Label(`Scene ${Math.max(1, reached)}`, { ...written, y: 44, size: 34 });
        const text = 'Groom horses, participate in horse\nevents and much more!';
        new Label(text, { ...written, y: 112, size: 22, fill: Color.ORVIA_BROWN });
      },
      onOpen(panel) {
        const sound = 'popup_daily_challenge_reward_item_sound';
        const bar = new SegmentBar(game, { x: -212, y: 178, width: scene, sound, parent: panel });
        if (reached > 0) new Picture('popup_daily_challenge_icon_complete', { anchor: 0.5, parent: bar });
        bar.fillTo(way - 1, { bursts: 'all' });
      },
    },
    onClose,
  );
}
