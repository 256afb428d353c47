import { Picture } from '../engine/Picture';
import { centred } from '../engine/positions';
import { GameState } from '../GameState';
import { go, takeWish } from '../loading/go';
import { type FunHouseGameRecord, now, row, rows } from '../record';
import { askForRating } from '../record/askForRating';
import { openDoors } from '../record/funHouseGames';
import { type Goods, goodsList } from '../record/goods';
import { addButton } from '../ui/addButton';
import type { GoodsBar } from '../ui/topBar/GoodsBar';
import { offerStep } from '../ui/walkthrough/steps';
import type { Wish } from '../Wishes';
import { Booth } from './Booth';
import { askForPatience } from './gameCard';
import { openGame } from './games/openGame';

const wheel = { id: 1, x: 153, y: 201, plateY: 116, hasDoor: false };
/** Between the wheel and the right edge. */
const wall = { left: 316, width: 612 };
const lines = [198, 467];

/** Two rows of doors, for the games from the second on. More than six of them are smaller. */
function doorsFor(games: readonly FunHouseGameRecord[]) {
  const perLine = Math.max(3, Math.ceil((games.length - 1) / lines.length));
  return games.slice(1).map(({ id }, at) => ({
    id,
    x: wall.left + (wall.width * ((at % perLine) + 0.5)) / perLine,
    y: lines[Math.floor(at / perLine)],
    scale: 3 / perLine,
    plateY: -112,
    hasDoor: true,
  }));
}

/** Who comes for one game sees the hall for a moment before it opens. */
const lookAround = 1000;
const lock = 'looking around';

/** The fun house: a wheel of fortune and six doors, each with a small game behind it. */
export class Hall extends GameState {
  private booths: Booth[] = [];
  private isPlaying = false;

  override create(): void {
    const { game } = this;
    const { config, loopSoundManager, recordClock } = game;
    this.isPlaying = false;
    this.enterFirst();
    openDoors(config, now());
    this.draw();
    recordClock.passed.add(this.pass, this);
    loopSoundManager.playLoopMusic('loop_splash');
    loopSoundManager.setMusicVolume('normal');
    const wish = takeWish(game, 'game');
    if (wish) this.fulfil({ open: 'game', ...wish });
    else if (!this.wheelRests) offerStep(game, 'first_spin_the_wheel', this.booths[0], { angle: 'down' });
  }

  override shutdown(): void {
    this.game.recordClock.passed.remove(this.pass, this);
    askForRating(this.game, 'firstTimeFunHouse');
  }

  /** A game that the player was sent to opens even while it rests. */
  override fulfil(wish: Wish): void {
    if (wish.open !== 'game') return;
    const { attention, clock, input } = this.game;
    // She has said already what she wants: another door would only get into its way.
    input.lock(lock);
    clock.after(lookAround, () => {
      input.unlock(lock);
      attention.ask(() => this.play(wish.id));
    });
  }

  /** The valley doesn't announce at once what the stars open soon after the first visit: the player has just seen it. */
  private enterFirst(): void {
    const { global } = this.game.config;
    if (global.first_time_open_fun_house) return;
    global.first_time_open_fun_house = true;
    for (const record of rows(global.fun_house_games)) if (record.locked) record.startTimer = now();
  }

  private draw(): void {
    const { game } = this;
    const { game_width: width, world: parent } = game;
    const background = new Picture('funhouse_bg', { parent });
    background.width = Math.max(background.width, width);
    new Picture('funhouse_left_panel', { parent });
    new Picture('funhouse_right_panel', { x: width, anchor: { x: 1, y: 0 }, parent });
    const onPress = (record: FunHouseGameRecord) => this.press(record);
    const doors = doorsFor(rows(game.config.global.fun_house_games));
    this.booths = [wheel, ...doors].map(({ id, x, ...look }) => new Booth(game, id, { ...look, x: this.at(x), onPress, parent }));
    addButton(game, 'funhouse_exit_door', { x: this.at(154), y: 464, parent, onPress: () => this.leave() });
  }

  private get wheelRests(): boolean {
    return row(this.game.config.global.fun_house_games, wheel.id).played;
  }

  /** Across, all keeps its distance from the middle; heights are those of the screen. */
  private at(x: number): number {
    return centred(this.game, x, 0).x;
  }

  private pass(): void {
    if (openDoors(this.game.config, now())) this.showBooths();
  }

  private showBooths(): void {
    for (const booth of this.booths) booth.show();
  }

  private press(record: FunHouseGameRecord): void {
    if (record.locked) return;
    if (!record.played) this.play(record.id);
    else if (record.id !== wheel.id) askForPatience(this.game, record);
  }

  private play(id: number): void {
    const { game } = this;
    if (this.isPlaying) return;
    this.isPlaying = true;
    openGame(game, id, (won) => {
      this.isPlaying = false;
      this.showBooths();
      if (won) this.welcome(won);
      if (id === wheel.id && this.wheelRests) offerStep(game, 'locked_game', this.booths[0], { angle: 'right' });
    });
  }

  /** What the top bar counts flies into it. */
  private welcome(won: Goods): void {
    const { game_height, game_width, purse } = this.game;
    const { counters } = this.getComponent('gui_top') as GoodsBar;
    const isCounted = goodsList(won).every(([name]) => counters.placeOf(name));
    purse.changed.dispatch(won, isCounted ? { x: game_width / 2, y: game_height / 2 } : undefined);
  }

  private leave(): void {
    const { game } = this;
    const open = rows(game.config.global.fun_house_games).filter(({ locked }) => !locked);
    game.shell.analytics?.log('FunhouseInterest', { games_not_played: open.map(({ name }) => `${name}, `).join('') });
    go(game, 'map_build');
  }
}
