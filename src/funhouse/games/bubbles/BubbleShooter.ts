import type { Pointer } from '../../../engine/input/Pointer';
import { pressable } from '../../../engine/input/Pressable';
import type { Label } from '../../../engine/Label';
import { Picture } from '../../../engine/Picture';
import { centred } from '../../../engine/positions';
import type { Game } from '../../../Game';
import { pick } from '../../../record/random';
import { MiniGame } from '../MiniGame';
import { AimHint } from './AimHint';
import { BubbleField } from './BubbleField';
import type { Ball } from './BubbleGrid';
import { BubbleWorld, stepTime } from './BubbleWorld';
import { levels } from './levels';

/** So many first wins lead through the levels in turn. */
const firstLevels = 6;
/** The field fills the screen from the awning to the counter: on a phone every bubble counts. */
const field = { width: 640, y: 34, scale: 1.25 };
/** Below this line of the screen a finger neither charges nor fires. */
const lowestAim = 530;
/** Matched bubbles pop one after the other, each a little higher. */
const pops = [1.2, 1.35, 1.5, 1.7, 1.9, 2.1];
/** The end of a play. */
const wait = 500;
const shrinkTime = 500;

/** The player shoots bubbles at bubbles: three of a colour come down, with all that hung from them. */
export class BubbleShooter extends MiniGame {
  readonly world: BubbleWorld;
  private readonly field: BubbleField;
  private readonly score: Label;
  private readonly aimHint: AimHint;
  private current_points = 0;

  constructor(game: Game, id: number) {
    super(game, id);
    const { level_completed: won = 0 } = this.record;
    const level = won < firstLevels ? levels[won] : pick(levels.slice(firstLevels), Math.random);
    this.world = new BubbleWorld(level, Math.random);
    const { width, y, scale } = field;
    this.field = new BubbleField(game, this.world, { x: (game.game_width - scale * width) / 2, y, scale, parent: this });
    this.score = this.addScore('0', { x: game.game_width / 2 + 230 * this.background.scale.x, y: 612 });
    this.aimHint = new AimHint(game, this.field.cannon, this);

    this.world.onStick.add(() => game.sounds.play('bubbleshooter_stick'));
    this.world.onMatch.add(this.count, this);
    this.world.onEnd.add(this.end, this);
    const press = pressable(this.background);
    press.onDown.add(this.press, this);
    press.onUp.add(this.release, this);
    this.every(stepTime, () => this.step());
  }

  private step(): void {
    const { aimHint, game, world } = this;
    if (game.popUps.isOpen) return;
    if (!aimHint.isShown) this.aim(game.input.active);
    world.step();
  }

  private aim(pointer: Pointer): void {
    const { field, world } = this;
    const { x, y } = pointer.in(field);
    world.aim(x, y);
    field.cannon.angle = world.angle;
  }

  private press(pointer: Pointer): void {
    const { aimHint, field, world } = this;
    const isFirst = aimHint.isShown;
    aimHint.hide();
    this.aim(pointer);
    if (isFirst || !world.loaded || pointer.y >= lowestAim) return;
    world.isCharging = true;
    field.cannon.charge();
  }

  private release(pointer: Pointer): void {
    const { field, game, world } = this;
    if (!world.isCharging) return;
    world.isCharging = false;
    field.cannon.release();
    if (pointer.y >= lowestAim) return;
    this.aim(pointer);
    world.fire();
    game.sounds.play('bubbleshooter_shoot');
  }

  private count({ length }: readonly Ball[]): void {
    this.current_points += (length > 3 ? 12 : 10) * length;
    this.score.text = this.current_points;
    this.markScored();
    for (const rate of pops.slice(0, length)) this.after(300 * (rate - 1), () => this.game.sounds.play('bubbleshooter_stick', { rate }));
    if (length > 3) this.praise();
  }

  private pointsToCoins(points: number): number {
    return Math.round(points / this.game.config.global._coin_price_points_bonus_games);
  }

  private praise(): void {
    const { clock, sounds } = this.game;
    sounds.play('show_surprise_audio');
    const praise = new Picture('bubbleshooter_match_excellent', { ...centred(this.game, 512, 288), anchor: 0.5, scale: 0, parent: this });
    const goal = { scale: { x: 1, y: 1 } };
    clock.tween(praise, goal, 600, { ease: 'Circular.Out', yoyo: true, repeat: 1, onEnd: () => praise.destroy() });
  }

  /** The last bubbles may fall, or the player sees which one lay too low, before the game shrinks away. */
  private end(isCleared: boolean): void {
    const { clock, game_height, game_width, sounds } = this.game;
    const isWorthless = this.pointsToCoins(this.current_points) <= 0;
    const isWon = isCleared && !isWorthless;
    sounds.play(isWon ? 'bubbleshooter_levelup' : 'locked_audio');
    if (isWon) this.win(wait + shrinkTime);
    else this.lose(wait + shrinkTime);
    const middle = { x: game_width / 2, y: game_height / 2 };
    this.pivot.copyFrom(middle);
    this.position.copyFrom(middle);
    clock.tween<BubbleShooter>(this, { scale: { x: 0, y: 0 } }, shrinkTime, { delay: wait, ease: 'Exponential.Out' });
  }
}
