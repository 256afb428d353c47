/*
 * Draws one line of the leaderboard as a plate with place, name, points and a portrait on top. The
 * look is settled first, since the plate is the picture that the row itself is made of, and all
 * the other parts become its children. The player's own row may carry her photo and, after a new
 * best, a moving arrow.
 */
import { Graphics } from 'pixi.js';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import { portraitKey } from '../../loading/portrait';
import { Color } from '../../ui/enums';
import type { LeaderboardEntry } from './leaderboard';

interface Look {
  plate: string;
  fill: string;
}

/**
 * Shared by avatar, photo and the photo's mask, so that all three have the same centre.
 */
const portrait = { x: 69, y: 33, anchor: 0.5 };

/** One player of the leaderboard. */
export class LeaderboardRow extends Picture {
  /** With `hasRisen` it is the real player's row and celebrates her new best. */
  constructor(
    private readonly game: Game,
    entry: LeaderboardEntry,
    place: number,
    hasRisen: boolean,
  ) {
    // Has to be known before super, which takes the plate. That works because lookOf is a plain
    // function and needs no instance.
    const { plate, fill } = lookOf(entry, place, hasRisen);
    super(plate);
    const written = { anchor: 0.5, fill, parent: this };
    new Label(place, { x: 22, y: 32, size: 26, ...written });
    new Label(entry.fullname, { x: 190, y: 19, size: 24, ...written }).fitInto(190);
    new Label(entry.points, { x: 190, y: 46, size: 30, ...written });
    // The photo needs all three: the player's own row, her choice to use it, and a picture that is
    // already in the cache. In any other case the numbered avatar is shown.
    if (entry.is_you && game.config.global.usingFacebookPicture && game.cache.has(portraitKey)) this.addPhoto();
    else new Picture(`leaderboard_panel_avatar${entry.avatar_id}`, { ...portrait, parent: this });
    if (hasRisen) this.addArrow();
  }

  private addPhoto(): void {
    const photo = new Picture(portraitKey, { ...portrait, width: 56, height: 56, parent: this });
    // The circle is 54 wide and the photo 56, so the mask cuts just inside the photo's edges and
    // no straight border shows.
    photo.mask = this.addChild(new Graphics().circle(portrait.x, portrait.y, 27).fill(0xffffff));
  }

  /**
   * Swings without end between 38 and 26, half a second each way.
   */
  private addArrow(): void {
    const arrow = new Picture('leaderboard_arrow', { x: -14, y: 38, anchor: 0.5, parent: this });
    this.game.clock.tween(arrow, { y: 26 }, 500, { ease: 'Back.InOut', delay: 500, yoyo: true, repeat: Number.POSITIVE_INFINITY });
  }
}

/**
 * The order of the cases decides. In first place the player gets the plate for the first even with
 * a new best, while the arrow still appears, because it depends on hasRisen alone.
 */
function lookOf({ is_you }: LeaderboardEntry, place: number, hasRisen: boolean): Look {
  if (!is_you) return { plate: 'leaderboard_panel_record', fill: Color.ORVIA_BROWN };
  if (place === 1) return { plate: 'leaderboard_panel_your_first', fill: Color.ORVIA_BROWN };
  if (hasRisen) return { plate: 'leaderboard_panel_your_highscore', fill: '#ffffff' };
  return { plate: 'leaderboard_panel_your_record', fill: Color.ORVIA_BROWN };
}
