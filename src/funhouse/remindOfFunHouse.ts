/*
 * Opens a card with a bar that fills according to the player's stars. With enough of them the card
 * has a build button, and once the bar has filled, the reminder is saved as shown and the bar
 * gives way to fireworks. The card calls draw and onOpen, which share the frame.
 */
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { playOnce } from '../ui/playOnce';
import { showCard } from '../ui/popUps/showCard';
import { SegmentBar } from '../ui/SegmentBar';

/** The bar has a mark at every ten stars. */
const perMark = 10;
const marks = 4;

const fillTime = 1500;
/**
 * The frame, bar and fireworks take this off their heights, so the frame sits at 175 - 15 = 160
 * within the panel.
 */
const panelY = 15;

/** Shows how far the player's stars have brought her towards the fun house and, once they suffice, lets her build it. */
export function remindOfFunHouse(game: Game, onClose: (build: boolean) => void): void {
  const { clock, config, saveGameManager } = game;
  const { stars } = config;
  const canBuild = stars >= config.global.map_shop[0].stars_needed;
  // Set in draw and used in onOpen, so draw has to run first.
  let frame: Picture;
  showCard(
    game,
    {
      panel: 'popup_fun_house_reminder_popup_goto',
      backdrop: 'popup_fun_house_reminder_bg',
      speaker: { picture: 'character29_0', x: 860 },
      text: 'Play Mini Games, spin the Wheel of\nFortune and much more!',
      button: canBuild ? 'popUpFunHouseCharacter_btn_build' : undefined,
      layout: { panel: panelY, text: 90, textSize: 24, button: 161 },
      closesAfter: fillTime,
      draw(parent) {
        new Label(stars, { x: -205, y: 18, size: 28, anchor: { x: 0, y: 0.5 }, parent }).fitInto(46);
        frame = new Picture('popup_fun_house_reminder_popup', { y: 175 - panelY, anchor: 0.5, parent });
      },
      onOpen(panel) {
        const bar = new SegmentBar(game, { x: -212, y: 187 - panelY, width: 90, segments: marks, parent: panel });
        // 25 stars fill two and a half segments; from 40 on the bar stays at its four.
        bar.fillTo(Math.min(marks, stars / perMark), { bursts: 'all' });
        if (!canBuild) return;
        clock.after(fillTime, () => {
          // Set only for a player who can build, and only after the filling; closing earlier does
          // not by itself cancel this timer here.
          config.funHouseReminderDoneShown = true;
          saveGameManager.saveGame();
          playOnce('pop_up_end_scene_fireworks', panel, { x: 0, y: 177 - panelY }, 15);
          for (const part of [bar, frame]) clock.tween(part, { alpha: 0 }, 300, { onEnd: () => part.destroy() });
        });
      },
    },
    onClose,
  );
}
