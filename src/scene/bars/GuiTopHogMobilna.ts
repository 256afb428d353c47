/*
 * Draws what lies over a scene: the button for the settings, and the short-lived answers to a tap,
 * such as rising points, a mark for a wrong place or an animation. Finds made during a challenge
 * also bring up a counter, which ends the challenge display when the goal is reached. Only the
 * button and the mark belong to `group`; the other answers hang in the HUD itself and clear away
 * on their own.
 */
import type { PointData } from 'pixi.js';
import { Group } from '../../engine/Group';
import { Label } from '../../engine/Label';
import { Picture } from '../../engine/Picture';
import type { Component } from '../../engine/State';
import type { Game } from '../../Game';
import { addButton } from '../../ui/addButton';
import { playOnce } from '../../ui/playOnce';
import { riseAway } from '../../ui/riseAway';

/** The pause button above a scene, and what a tap on the scene answers with. */
export class GuiTopHogMobilna implements Component {
  game!: Game;
  private group?: Group;
  private wrongPlace!: Picture;

  preload(): void {
    const { game } = this;
    this.group = new Group({ parent: game.hud });
    const place = { x: 990 * game.resolution_coef_x, y: 35, parent: this.group };
    addButton(game, 'gui_top_mapmobilna_btn_settings', { ...place, onPress: () => this.onSettingsClicked() });
    // Made once and hidden, then used again for each wrong tap.
    this.wrongPlace = new Picture('wrong_place_icon', { anchor: 0.5, scale: 0, visible: false, parent: this.group });
  }

  onSettingsClicked(): void {
    const { config, screen } = this.game;
    // Nothing opens as long as the record does not have the settings unlocked.
    if (config.global.setting_open) screen?.getComponent('settings_panel')?.startComponent();
  }

  /** The points of a find rise from its place, during a challenge with what is found so far. */
  showFloatingText({ x, y }: PointData, points: number): void {
    const { game } = this;
    const { config, hud, task_hidden_objects: task } = game;
    const edge = { outline: { color: '#5b3a1e', width: 4 }, shadow: { color: 0x000000, distance: 2, blur: 2 } };
    riseAway(game, new Label(`+${points}`, { x, y, anchor: 0.5, size: 30, fill: config.color_white, ...edge, parent: hud }));
    // The counter starts 50 pixels higher, so that it does not cover the points.
    if (task.active) this.countForChallenge({ x, y: y - 50 });
  }

  showFailedClick({ x, y }: PointData): void {
    const { game, wrongPlace } = this;
    game.sounds.play('failed_click_sound');
    wrongPlace.position.set(x, y);
    wrongPlace.scale.set(0);
    wrongPlace.visible = true;
    // Adding it again moves it to the end of the group, in front of its other parts.
    this.group?.addChild(wrongPlace);
    game.clock.tween(wrongPlace, { scale: { x: 1, y: 1 } }, 100, { ease: 'Quartic.Out' });
    game.clock.after(300, () => {
      wrongPlace.visible = false;
    });
  }

  showAnimation(place: PointData, key: string): void {
    playOnce(key, this.game.hud, place);
  }

  /**
   * Texts and animations that are already rising stay visible, as they are not in this group.
   */
  hideGroup(hide = true): void {
    if (this.group) this.group.visible = !hide;
  }

  private countForChallenge({ x, y }: PointData): void {
    const { clock, hud, sounds, task_hidden_objects: task } = this.game;
    // With 30 needed and 31 found it reads 30/30.
    const found = Math.min(task.found, task.needed); // a clue before it may have been the last one needed
    const counter = new Group({ x, y, parent: hud });
    new Picture('gui_task_points', { anchor: 0.5, parent: counter });
    const text = new Label(`${found}/${task.needed} found`, { x: 33, y: 3, anchor: 0.5, size: 26, parent: counter });
    riseAway(this.game, counter, 2000);
    if (found < task.needed) return;
    // From here on further finds show their points only, so the completion is announced once.
    task.active = false;
    clock.after(1200, () => {
      text.text = 'Completed!';
      sounds.play('popup_daily_challenge_in_hog');
      clock.tween(counter, { scale: { x: 1.3, y: 1.3 } }, 500, {
        ease: 'Elastic.Out',
        onEnd: () => clock.tween(counter, { scale: { x: 1, y: 1 } }, 500, { delay: 800 }),
      });
    });
  }
}
