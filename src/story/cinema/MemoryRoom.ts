/*
 * Shows the poster of the chosen chapter's film and leads the player into it. On entry,
 * `game.cinema.isLit` decides whether the hall is already lit or the projector is first switched
 * on in the dark. A tap on the poster or on PLAY darkens the hall, runs the countdown and then
 * opens the reel. The windows at the sides open this same screen for a neighbouring chapter. The
 * moments in which the hall is busy are guarded by one input lock.
 */
import { Texture } from 'pixi.js';
import { Group } from '../../engine/Group';
import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import { GameState } from '../../GameState';
import { addButton, makeButton } from '../../ui/addButton';
import { addVeil } from '../../ui/addVeil';
import { CanvasLight } from './CanvasLight';
import { showFilm } from './enterCinema';
import { FilmLeader } from './FilmLeader';
import { latestChapter } from './films';
import { Projector } from './Projector';
import { paintPoster } from './paintPoster';

const lock = 'memory room';
const filmBase = 0xffefa5;

/** The private cinema: the poster of a chapter's film, and the projector that shows it. */
export class MemoryRoom extends GameState {
  private light!: CanvasLight;
  private projector!: Projector;
  private poster!: Picture;
  private strip!: Group;
  private vignette!: Picture;
  private btn_back!: Picture;

  override preload(): void {
    // A new light starts at brightness 100 and grey 0, which is how the canvas looks without a
    // filter.
    this.light = new CanvasLight(this.game);
  }

  override create(): void {
    const { game } = this;
    const { game_width: width, game_height: height, world } = game;
    game.loopSoundManager.playLoopMusic('music_lounge');
    new Picture('memory_room_main_screen', { width, height, parent: world });
    // The order of creation is the order of drawing: strip and poster lie under the vignette, the
    // back button above it. The strip's PLAY needs the button and the poster only when it is
    // tapped, so it may come before them.
    this.strip = this.addStrip();
    this.poster = paintPoster(game, game.cinema.chapter, { ...this.screenPlace, alpha: 0, parent: world });
    pressable(this.poster).onTap.addOnce(() => this.play());
    this.vignette = new Picture('vignette', { width, height, alpha: 0, parent: world });
    game.clock.tween(this.vignette, { alpha: 0.7 }, 500);
    const corner = { x: width - 56, y: 46, parent: world };
    this.btn_back = addButton(game, 'btn_cancel', { ...corner, onTap: () => this.leave() });
    this.projector = new Projector(game, world);
    // Still lit when the player turns to another chapter, for showFilm leaves the flag alone here;
    // only leaving by the back button clears it. Then poster and beam are there without the slow
    // opening.
    if (game.cinema.isLit) {
      this.projector.roll();
      this.projector.shine();
      this.poster.alpha = 1;
    } else this.startCinema();
  }

  override shutdown(): void {
    // The filter sits on the canvas, not on this screen, so it would tint the next screen too.
    this.light.putOut();
  }

  private get screenPlace(): { x: number; y: number } {
    const { game_width } = this.game;
    // A little right of the middle: with a game_width of 1400 that is 700 + 56 = 756.
    return { x: game_width / 2 + game_width / 25, y: 300 };
  }

  /** The player comes into a dark hall, and the projector is switched on. */
  private startCinema(): void {
    // Switch and reels come after 1 second, the beam after 2. From then on the veil fades for a
    // second, and the poster waits for that: it begins at 3 seconds and is full at 5. The input is
    // free again from 2 seconds on.
    const { game, poster, projector } = this;
    const { cinema, clock, input, sounds, world } = game;
    const dark = addVeil(game, world, 0.5);
    cinema.isLit = true;
    input.lock(lock);
    clock.after(1000, () => {
      sounds.play('switch', { volume: 0.5 });
      projector.roll();
    });
    clock.after(2000, () => {
      input.unlock(lock);
      projector.shine();
      clock.tween(dark, { alpha: 0 }, 1000);
      clock.tween(poster, { alpha: 1 }, 2000, { delay: 1000 });
    });
  }

  /** Three windows of film below the screen: to the chapter before, into the film, to the next chapter. */
  private addStrip(): Group {
    const { game } = this;
    const { cinema, config, game_height, game_width, world } = game;
    const strip = new Group({ x: this.screenPlace.x, y: game_height - 50, parent: world });
    // With a game_width of 1400 the band is 1020 wide. Each window then takes 340, their middles
    // lie at -340, 0 and 340, and a word has to fit into 300.
    const width = (game_width * 1020) / 1400;
    const band = { width, height: 60, tint: filmBase, anchor: 0.5, parent: strip };
    new Picture(Texture.WHITE, band);
    /** Without a chapter on its side it is only a faint word. */
    const add = (window: -1 | 0 | 1, text: string, onTap?: () => void) => {
      const button = new Group({ x: (window * width) / 3, parent: strip });
      new Picture(Texture.WHITE, { ...band, width: width / 3, parent: button });
      new Label(text, { size: 40, fill: '#000000', alpha: onTap ? 1 : 0.25, anchor: 0.5, parent: button }).fitInto(width / 3 - 40);
      if (onTap) makeButton(game, button, { onTap });
    };
    const { chapter } = cinema;
    // Gives back a handler instead of turning at once, so that each window keeps its own chapter.
    const turnTo = (other: number) => () => showFilm(game, other, 'memoryRoom');
    add(-1, 'previous chapter', chapter > 1 ? turnTo(chapter - 1) : undefined);
    add(0, 'PLAY', () => this.play());
    add(1, 'next chapter', chapter < latestChapter(config.global) ? turnTo(chapter + 1) : undefined);
    new Picture('reel_select_filmstrip', { width, anchor: 0.5, parent: strip });
    return strip;
  }

  /** The lights go out and the film begins. */
  private play(): void {
    // Strip, poster and hall fade together, and the countdown starts only when the second vignette
    // is full. The lock keeps a further tap from starting another countdown meanwhile.
    const { game, btn_back, poster, strip, vignette } = this;
    const { clock, input, sounds, world, game_width: width, game_height: height } = game;
    sounds.play('switch');
    input.lock(lock);
    btn_back.visible = false;
    clock.tween(strip, { alpha: 0 }, 500);
    clock.tween(poster, { alpha: 0 }, 1000);
    const darker = new Picture('vignette', { width, height, alpha: 0, parent: world });
    // Moves the new vignette directly beneath the first one: above the poster and the strip, but
    // still below the projector's beam.
    world.setChildIndex(darker, world.getChildIndex(vignette));
    clock.tween(darker, { alpha: 1 }, 1000, { onEnd: () => this.countDown() });
  }

  private countDown(): void {
    const { game, light, poster, projector } = this;
    const { cinema, world } = game;
    // The poster is faded out by now but keeps its size, so it can still be measured. The leader
    // is 20 smaller each way.
    const size = { width: poster.width - 20, height: poster.height - 20 };
    const leader = new FilmLeader(game, size, { ...this.screenPlace, y: 305, parent: world }, () => {
      light.turnTo({ brightness: 100 }, 200);
      projector.hush();
      showFilm(game, cinema.chapter, 'movieReel');
    });
    world.setChildIndex(leader, world.getChildIndex(this.vignette));
    // Rises to 110 within a second, then flickers between 108 and 112, a step every 100 ms. The
    // turnTo at the end of the countdown stops the flicker.
    light.turnTo({ brightness: 110 }, 1000, { every: 100 });
  }

  private leave(): void {
    const { game, projector } = this;
    projector.hush();
    // The next visit begins in the dark again.
    game.cinema.isLit = false;
    game.fromMemoryRoom = true;
    this.getComponent('transition')?.fadeIn('level_select', true);
  }
}
