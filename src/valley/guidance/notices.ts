import { Label } from '../../engine/Label';
import type { Game } from '../../Game';
import { go } from '../../loading/go';
import { now, type PlayerRecord, row } from '../../record';
import { haveBushlands } from '../../record/bushland';
import { canPlay } from '../../record/canPlay';
import { playableGames } from '../../record/funHouseGames';
import { pick } from '../../record/random';
import { Color } from '../../ui/enums';
import { type Card, showCard } from '../../ui/popUps/showCard';
import type { GoodsBar } from '../../ui/topBar/GoodsBar';
import { offerStep } from '../../ui/walkthrough/steps';
import { rewardClearedLand } from '../bushland/rewardClearedLand';
import { gardenerIsDue } from './gardener';
import { shareIsDue } from './shareIsDue';
import { showGardener } from './showGardener';
import { butterflyPlaces } from './waitingPlace';

/** What the player has just done: come to her valley, or taken the butterflies of a building. */
export type Occasion = 'arrival' | 'butterflies' | 'butterflies of the fun house';

/** Something that the player is told in her valley. Showing it settles it, so that it is told once. */
interface Notice {
  isDue: (game: Game, occasion: Occasion) => boolean;
  /** It comes only to a player who has been told nothing else; who has waits for it until another time. */
  canWait?: boolean;
  /** `stop` instead of `next` when the player goes after it at once: the others wait. */
  show: (game: Game, next: () => void, bar: GoodsBar, stop: () => void) => void;
}

/** The latest chapter, when its first scene waits to be played. */
function newChapter({ config, lastReleasedChapter, showedNewChapterAvailable }: Game): number | undefined {
  const latest = config.global.chapters.length - 1;
  const first = row(row(config.global.chapters, latest).levels, 1);
  const isNew = latest > 1 && latest <= lastReleasedChapter && !first.locked && first.progress === 0;
  return isNew && !showedNewChapterAvailable ? latest : undefined;
}

const gamesToAnnounce = ({ global }: PlayerRecord) =>
  global.funhouse_builded ? playableGames({ global }, now()).filter(({ id }) => !global.funHouseGamePopUp[`game_${id as 1}`]) : [];

const showman: Pick<Card, 'speaker'> = { speaker: { picture: 'character29_0', x: 935 } };

const butterflyNotice: Card = {
  panel: 'simple_popup',
  title: 'Butterflies Ready',
  text: 'Go get them now!',
  picture: 'icon_orvia_butterflies',
  speaker: { picture: 'character30_2' },
};

/** In the order in which they have their turn. */
const notices: readonly Notice[] = [
  // Won in a scene that she left early.
  { isDue: ({ challengeManager }) => challengeManager.hasWins, show: ({ show }, next) => show.challengeRewards(next) },
  { isDue: ({ config }) => shareIsDue(config), show: ({ show }, next) => show.offerToShare(next) },
  {
    isDue: ({ config }) => config.global.exit_ranch_walk,
    show({ config, show }, next) {
      config.global.exit_ranch_walk = false;
      show.conversation('conversation_map_ranch_exit_walk', next);
    },
  },
  {
    // Her mailbox comes with the dog.
    isDue: ({ config }) => config.global.first_mailbox && config.global.dog_found,
    show(game, next, bar) {
      game.config.global.first_mailbox = false;
      const mailbox = bar.button('gui_top_mapmobilna_btn_messages');
      if (mailbox) offerStep(game, 'messagebox_icon', mailbox, { angle: 'right' });
      next();
    },
  },
  { isDue: ({ config }) => config.global.first_dog_collar, show: ({ show }, next) => show.dogShop(next) },
  {
    isDue: (game) => newChapter(game) !== undefined,
    show(game, next) {
      const chapter = newChapter(game)!;
      game.showedNewChapterAvailable = true;
      game.show.newChapter(chapter, next);
    },
  },
  {
    isDue: ({ config }) => config.global.funhouse_ready_to_build,
    show(game, next, _bar, stop) {
      const { global } = game.config;
      Object.assign(global, { map_shop_fun_house: true, funhouse_ready_to_build: false });
      const { name, texts, butterflies } = global.map_shop[0];
      const card: Card = {
        ...showman,
        panel: 'popUpFunHouseCharacter_bg',
        button: 'popUpFunHouseCharacter_btn_build',
        cross: { x: 319, y: -193 },
        layout: { panel: 0, button: 181 },
        draw(parent) {
          const written = { x: 142, fill: Color.ORVIA_BROWN, wrap: 290, anchor: 0.5, parent };
          new Label(name, { ...written, y: -140, size: 36 });
          new Label(texts?.ready_to_build ?? '', { ...written, y: -10, size: 24 });
          new Label(`+${butterflies}`, { x: -68, y: 106, size: 30, fill: Color.ORVIA_BROWN, anchor: { x: 1, y: 0.5 }, parent });
        },
      };
      showCard(game, card, (pressed) => {
        if (!pressed) next();
        else {
          go(game, 'map_build', { open: 'shop', goal: { tab: 1, row: 0, isTaken: true } });
          stop();
        }
      });
    },
  },
  {
    isDue: ({ config }) => !canPlay(config) && !config.global.first_time_low_energy,
    show(game, next, { energy_bar }) {
      game.config.global.first_time_low_energy = true;
      if (energy_bar) offerStep(game, 'first_low_energy_map', energy_bar, { angle: 'down' });
      next();
    },
  },
  {
    isDue: ({ config }) => !haveBushlands(config) && !config.global.allBushlandsClearedPopup,
    show: rewardClearedLand,
  },
  {
    // Later an arrow is enough.
    isDue: ({ config, knowsOfButterflies }, occasion) =>
      occasion === 'arrival' && !knowsOfButterflies && config.global.first_butterflies && butterflyPlaces(config).length > 0,
    canWait: true,
    show(game, _next, _bar, stop) {
      game.knowsOfButterflies = true;
      showCard(game, butterflyNotice, () => {
        go(game, 'map_build', { open: 'butterflies' });
        stop();
      });
    },
  },
  {
    // Its occasion passes: the gardener has time.
    isDue: ({ config }, occasion) => occasion === 'butterflies of the fun house' && gamesToAnnounce(config).length > 0,
    canWait: true,
    show(game, next) {
      const record = pick(gamesToAnnounce(game.config), Math.random);
      const { id } = record;
      game.config.global.funHouseGamePopUp[`game_${id as 1}`] = true;
      game.show.funHouseGame(record, (play) => (play ? go(game, 'funhouse', { open: 'game', id }) : next()));
    },
  },
  { isDue: ({ config }) => gardenerIsDue(config), canWait: true, show: showGardener },
  {
    isDue: ({ specialPackageManager }) => specialPackageManager.isActive() && specialPackageManager.popupShouldAutoShow(),
    show: ({ show }, next) => show.offer(next),
  },
];

/** Tells what is due, one after the other and each once. `onEnd` hears whether there was anything. */
export function tellNews(game: Game, bar: GoodsBar, occasion: Occasion, onEnd: (hasTold: boolean) => void): void {
  const waiting = [...notices];
  let hasTold = false;
  const stop = () => onEnd(hasTold);
  const next = () => game.attention.ask(tell);
  const tell = () => {
    const notice = waiting.find(({ canWait, isDue }) => !(canWait && hasTold) && isDue(game, occasion));
    if (!notice) {
      stop();
      return;
    }
    waiting.splice(0, waiting.indexOf(notice) + 1);
    hasTold = true;
    notice.show(game, next, bar, stop);
    game.saveGameManager.saveGame();
  };
  next();
}
