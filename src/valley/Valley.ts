/*
 * Lays out the valley on a map view, keeps it alive from frame to frame and opens on it what the
 * player has come for. In create the map comes first, since the balloon, thickets, landmarks and
 * placed buildings are put on it, and the guide last, since it is handed the bar and the
 * landmarks. Control then passes either to fulfil, with the wish left on the game, or to the
 * guide's greeting. Later, taking something from a building or landmark sets the guide looking for
 * news again.
 */
import type { PointData } from 'pixi.js';
import { FunHouse } from '../buildings/FunHouse';
import { homePlace } from '../buildings/home/homePlace';
import { PlacedBuildings } from '../buildings/PlacedBuildings';
import { SpecialBuildings } from '../buildings/SpecialBuildings';
import { GameState } from '../GameState';
import { drawGrounds } from '../map/drawGrounds';
import { Balloon } from '../map/life/Balloon';
import { Life } from '../map/life/Life';
import { MapView } from '../map/MapView';
import { hasGifts } from '../record/friendGifts';
import { showCard } from '../ui/popUps/showCard';
import type { GoodsBar } from '../ui/topBar/GoodsBar';
import type { Wish } from '../Wishes';
import { Bushland } from './bushland/Bushland';
import { firstWalk } from './guidance/firstWalk';
import { Guide } from './guidance/Guide';
import { nearest, waitingPlaces } from './guidance/waitingPlace';
import { bringLetters } from './letters';
import { lookForNews } from './lookForNews';
import { Paths } from './paths/Paths';

/** The east, which a later version has opened. */
const newLand = { x: 4500, y: 700 };

/** The player's own valley. */
export class Valley extends GameState {
  map!: MapView;
  buildings!: PlacedBuildings;
  private landmarks!: SpecialBuildings;
  private bushland!: Bushland;
  private balloon!: Balloon;
  private life?: Life;
  private guide?: Guide;

  get bar(): GoodsBar {
    // Cast without a check: this holds only while the screen has its gui_top component.
    return this.getComponent('gui_top') as GoodsBar;
  }

  override create(): void {
    const { game } = this;
    const { config, loopSoundManager } = game;
    const { map_height: height, map_with_extension_width: width } = config.global;
    // Until this is set growCoinGifts puts nothing aside, so no coins gather before the first
    // visit.
    config.entered_map_once = true;
    this.map = new MapView(game, { width, height });
    this.life = new Life(this.map, { isHeard: true });
    this.balloon = new Balloon(this.map, {
      // Handed over as a function, so that the balloon can ask again after the record has changed.
      hasGifts: () => hasGifts(config),
      visit: (onEnd) => game.show.friends(onEnd),
    });
    this.bushland = new Bushland(this.map);
    this.landmarks = new SpecialBuildings(this.map);
    this.buildings = new PlacedBuildings(game, this.map, new Paths(this.map));
    if (game.show_collision_polygons) drawGrounds(this.map);
    loopSoundManager.playLoopMusic('loop_splash');
    loopSoundManager.setMusicVolume('normal');
    game.works.scheduleAll();
    game.herd.scheduleReturn();
    bringLetters(game);
    lookForNews(game);
    // Read before it is cleared in the next line, or the balloon would never land.
    if (game.isVisitingNeighbor) this.balloon.land();
    game.isVisitingNeighbor = false;
    // The wish is taken off the game before it is acted on, so it counts for this entry alone.
    const { wish } = game;
    game.wish = undefined;
    this.guide = new Guide(game, this.map, this.bar, this.landmarks);
    this.buildings.collected.add((building) => this.guide?.lookAgain(building instanceof FunHouse));
    this.landmarks.collected.add(() => this.guide?.lookAgain());
    // Who comes to build for butterflies has the first of them from her Home, if that can grow.
    const isDecorating = wish?.open === 'shop' && !wish.goal;
    // With firstWalk at 'home', a wish for the shop without a goal goes to greet, which walks her
    // Home; a wish with a goal opens the shop there at once.
    if (wish && !(isDecorating && firstWalk(config) === 'home')) this.fulfil(wish);
    else this.guide.greet();
  }

  override update(): void {
    this.map.update();
    this.life?.update();
    this.guide?.update();
  }

  /** What comes out of her boxes flies from their button into the bar. */
  openBoxes(): void {
    const { game } = this;
    if (!game.purse.has({ surprise_boxes: 1 })) {
      const text = "Currently you don't have any surprise boxes, but you may receive them later.";
      showCard(game, {
        title: 'Surprise Box',
        text,
        picture: 'gui_top_mapmobilna_icon_surprise_box',
        speaker: { picture: 'character30_0' },
      });
      return;
    }
    const { bar } = this;
    // Read before the boxes are opened: the button depends on surprise_boxes being above zero, and
    // the refresh afterwards may find none left.
    const from = bar.button('gui_top_mapmobilna_btn_surprise_box')!.getGlobalPosition();
    game.show.surpriseBoxes((goods) => {
      bar.refresh();
      // The signal that sends the goods flying is handed to showWins as what comes after it.
      game.challengeManager.showWins(() => game.purse.changed.dispatch(goods, from));
    });
  }

  /** Opens what the player has come for. */
  override fulfil(wish: Wish): void {
    const { show } = this.game;
    if (wish.open === 'shop') this.buildings.openShop(wish.goal);
    else if (wish.open === 'upgrade') this.landmarks.open(wish.building);
    else if (wish.open === 'bushland') this.bushland.askNearest(homePlace);
    else if (wish.open === 'friends') this.balloon.rise();
    else if (wish.open === 'surpriseBox') this.openBoxes();
    else if (wish.open === 'dogShop') show.dogShop();
    else if (wish.open === 'butterflies') this.showButterflies();
    else if (wish.open === 'newLand') this.lookAt(newLand);
  }

  /** After a plane that is about to land the guide leads there. */
  private showButterflies(): void {
    // Nearest to the middle of what the camera shows now. If no place waits, lookAt gets undefined
    // and leaves the camera alone.
    if (!this.landmarks.isPlaneDue) this.lookAt(nearest(waitingPlaces(this.game.config), this.map.camera.centre));
  }

  private lookAt(place?: PointData): void {
    if (place) void this.map.camera.bringIntoView(place);
  }
}
