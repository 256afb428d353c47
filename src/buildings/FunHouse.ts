/*
 * Adds to a shop building a mark that leads into its games. Once the house is built, showing it
 * starts a check that the record clock repeats, and this check puts up or takes away the mark. The
 * mark and the selection label share the room above the house, so the label gives way.
 */
import { Picture } from '../engine/Picture';
import { go } from '../loading/go';
import { now } from '../record';
import { playableGames } from '../record/funHouseGames';
import { playForever } from '../ui/playForever';
import type { Shine } from '../ui/shine';
import { PlacedBuilding } from './PlacedBuilding';
import { showMoment } from './showMoment';

/** The player enters it and can't sell it. A mark over it tells that a game is ready to be played. */
export class FunHouse extends PlacedBuilding {
  private mark?: Picture;

  override get sale(): undefined {
    return undefined;
  }

  /**
   * With no label height the selection marker hides the name.
   */
  override get labelY(): number | undefined {
    return this.mark ? undefined : super.labelY;
  }

  enter(): void {
    go(this.map.game, 'funhouse');
  }

  override show(): void {
    super.show();
    if (this.status !== 'built') return;
    this.map.game.recordClock.passed.addUntilGone(this.showMark, this);
    this.showMark();
  }

  /** Its showman invites her as soon as it stands. */
  protected override present({ onEnd, ...news }: Shine): void {
    const { camera, game } = this.map;
    // The onEnd handed in, which offers the butterflies, is held back until the conversation is
    // over.
    const invite = () => game.show.conversation('conversation_open_fun_house', () => onEnd?.());
    showMoment(game, this.picture, { ...news, bring: () => camera.bringIntoView(this), onEnd: invite });
  }

  private showMark(): void {
    const { map, building } = this;
    const isReady = !building?.wait_butterflies_to_receive && playableGames(map.game.config, now()).length > 0;
    // The clock calls this repeatedly: an unchanged answer must leave the mark and its running
    // animation alone.
    if (isReady === Boolean(this.mark)) return;
    this.mark?.destroy();
    this.mark = isReady ? new Picture('showman_mark', { x: -5, y: -180, anchor: 0.5, parent: this }) : undefined;
    if (!this.mark) return;
    playForever('daily_challenge_gui_particles', 10, { y: -8, anchor: 0.5, parent: this.mark });
    map.marks.add(this.mark);
    map.onTap(this.mark, () => this.enter(), { priority: 102, exact: false });
  }
}
