/*
 * Covers the land with a bush for each cell of map_locks that isn't '-', and takes them away in
 * exchange for maps. A tap leads to ask, which puts up the clearing panel or tells her that the
 * way is still closed. The panel's button goes on to confirm, which counts the maps and asks for a
 * yes, and then to clear, which pays, opens cells and removes the bush. The record's cells decide
 * what is possible and the bushes only show it, so the two have to change together.
 */
import type { PointData } from 'pixi.js';
import { returnDistance } from '../../engine/distanceHelpers';
import { disarm } from '../../engine/input/disarm';
import { Bush } from '../../map/Bush';
import type { MapView } from '../../map/MapView';
import { canBeReached, clearCell, haveBushlands, hidesBox } from '../../record/bushland';
import { playOnce } from '../../ui/playOnce';
import { ask } from '../../ui/popUps/ask';
import { showCard } from '../../ui/popUps/showCard';
import { tell } from '../../ui/popUps/tell';
import { shine } from '../../ui/shine';
import { landing } from '../../ui/topBar/flyGoods';
import { ClearingPanel } from './ClearingPanel';
import { rewardClearedLand } from './rewardClearedLand';

/** For a box she gladly goes so much further. */
const worthOfBox = 400;

/** A player who has so many should use them. */
const manyMaps = 10;

/**
 * Title, text and picture, in the order in which ask unpacks them.
 */
const farAway = {
  box: [
    'Surprise Box',
    "Can't reach the surprise box. You need to\nclear the bushlands around first.",
    'gui_top_mapmobilna_icon_surprise_box',
  ],
  bush: ['Bushland', 'You need to clear the bushlands\naround first.', 'icon_bushland'],
} as const;

/** The thickets that cover the valley until the player clears them, one by one, with her maps. */
export class Bushland {
  /**
   * The key is row and column with a space between, as in '2 5'; clear builds the same key again.
   */
  private readonly bushes = new Map<string, Bush>();
  private panel?: ClearingPanel;

  constructor(private readonly map: MapView) {
    this.cells.forEach((cells, row) => {
      cells.forEach((cell, column) => {
        if (cell === '-') return;
        const bush = new Bush(map, row, column, cell);
        this.bushes.set(`${row} ${column}`, bush);
        map.onTap(bush, () => this.ask(bush), { priority: 1 });
      });
    });
    if (map.game.config.maps >= manyMaps) this.withOpenBox[4]?.sparkle();
    map.selection.changed.add(this.close, this);
    map.tapped.add(this.close, this);
  }

  /** What a tap on a thicket does. */
  ask(bush: Bush): void {
    const { game, selection } = this.map;
    selection.select(null);
    // A panel may be open with nothing selected, so it is closed here in any case before another
    // takes its place in the field.
    this.close();
    const cell = this.cells[bush.row][bush.column];
    if (canBeReached(cell)) {
      this.panel = new ClearingPanel(this.map, bush, () => this.confirm(bush));
      return;
    }
    const [title, text, picture] = hidesBox(cell) ? farAway.box : farAway.bush;
    showCard(game, { title, text, picture, speaker: { picture: 'character30_0' } });
  }

  /** Shows the player the thicket next to a place that can be cleared. */
  askNearest({ x, y }: PointData): void {
    // A box 900 away counts as 500 and so wins over a plain thicket at 600.
    const near = ({ column, middle, row }: Bush) =>
      returnDistance(x, y, middle.x, middle.y) - (hidesBox(this.cells[row][column]) ? worthOfBox : 0);
    const open = [...this.bushes.values()].filter(({ row, column }) => canBeReached(this.cells[row][column]));
    const nearest = open.sort((one, other) => near(one) - near(other)).at(0);
    // When no thicket can be reached the list is empty, and nothing opens.
    if (nearest) this.ask(nearest);
  }

  private get withOpenBox(): Bush[] {
    // A '12' turns into '11' when a cell beside it is cleared.
    return [...this.bushes.values()].filter(({ row, column }) => this.cells[row][column] === '11');
  }

  private get cells() {
    // Read from the record each time, so what clearCell has changed shows at once.
    return this.map.game.config.global.map_locks;
  }

  private close(): void {
    this.panel?.destroy();
    this.panel = undefined;
  }

  private confirm(bush: Bush): void {
    const { game } = this.map;
    const { maps, global } = game.config;
    const missing = global.map_locks_cost - maps;
    if (missing > 0) {
      const text = `You have ${maps} out of ${global.map_locks_cost} maps.\nGet ${missing} more to clear this.`;
      tell(game, text);
      return;
    }
    // Copied now, because the pointer will be elsewhere once she has answered the question. Goods
    // and sparks start from here.
    const from = { x: game.input.active.x, y: game.input.active.y };
    ask(game, 'Are you sure you want to remove this area?', () => this.clear(bush, from));
  }

  private clear(bush: Bush, from: PointData): void {
    const { game } = this.map;
    const { map_locks_cost: maps, map_locks_gift: diamonds } = game.config.global;
    // Counted again, since the purse may have changed while the question was open.
    if (!game.purse.has({ maps })) return;
    const { row, column } = bush;
    // Looked up before clearCell changes the cell. Without a box this is false, and spreading
    // false adds no goods.
    const box = hidesBox(this.cells[row][column]) && { surprise_boxes: 1 };
    let opened: ReturnType<typeof clearCell> = [];
    // Handed to earn to go along with the payment; until it runs, opened is empty.
    const change = () => {
      opened = clearCell(this.cells, row, column);
    };
    game.purse.earn({ diamonds, maps: -maps, ...box }, { from, change });
    this.close();
    this.bushes.delete(`${row} ${column}`);
    // The bush stays in sight until reveal, but must not be tapped and paid for again.
    disarm(bush);
    const reveal = () => {
      bush.destroy();
      // Cells that have no bush are passed over.
      for (const { row, column } of opened) this.bushes.get(`${row} ${column}`)?.grow(this.cells[row][column]);
    };
    shine(game, bush, { reveal });
    playOnce('diamonds_explosion', game.hud, from);
    game.shell.analytics?.log('BushlandRemoved', { progress_stars: game.config.stars });
    // What the last thicket hid has flown off by then.
    const thank = () => game.attention.ask(() => rewardClearedLand(game, () => {}));
    const goOn = () => {
      if (!haveBushlands(game.config)) game.clock.after(landing, thank);
    };
    game.challengeManager.did({ bushland_cleaned: true }, goOn);
  }
}
