/*
 * Fades in a background, lets a panel spring open over it and reports the player's choice through
 * `onClose`. The panel is the parent of the picture, the texts and the button, so a single tween
 * of its scale opens them together. The button answers true and a press beside the panel answers
 * false; in both cases the layer is destroyed before `onClose` is called.
 */
import { Group } from '../engine/Group';
import { pressable } from '../engine/input/Pressable';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import { teaserOf } from '../loading/storyPictures';
import { withPictures } from '../loading/withPictures';
import { row } from '../record';
import { addButton } from '../ui/addButton';
import { addOrvia } from '../ui/addOrvia';
import { addScenery } from '../ui/addScenery';
import { playForever } from '../ui/playForever';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { addTapHint } from '../ui/popUps/tapAnywhere';

const darkBlue = '#011841';

/** A chapter is finished: shows what the next one promises. `onClose` hears whether the player wants to play it now. */
export function showNextChapter(game: Game, finished: number, onClose: (play: boolean) => void): void {
  withPictures(game, teaserOf(game, finished), () => draw(game, finished, onClose));
}

function draw(game: Game, finished: number, onClose: (play: boolean) => void): void {
  const { cache, clock, config, game_width, game_height, sounds } = game;
  const { next_chapter, next_chapter_description } = row(config.global.chapters, finished);
  // The valley has no news in it for her any more.
  game.showedNewChapterAvailable = true;
  const x = game_width / 2;
  const y = game_height / 2;
  sounds.play('show_popup_audio');

  const parent = new PopUpLayer(game);
  const background = addScenery(game, 'new_chapter_bg', parent);
  background.alpha = 0;
  // Pressable from the start, but nobody listens until the panel has opened, so an early tap
  // doesn't cancel what the player hasn't seen yet.
  const beside = pressable(background);
  const orvia = addOrvia(game, x - 385, parent, 0);

  const panel = new Group({ x, y: y + 17, scale: 0, parent });
  const inside = { anchor: 0.5, parent: panel };
  const teaser = `chapter${finished}_next`;
  // The teaser can be absent even when the loading has ended; the default picture then takes its
  // place.
  if (cache.has(teaser)) new Picture(teaser, { ...inside, y: 46, scale: 0.42 });
  else new Picture('chapter_unlocked_default', { ...inside, y: 36 });
  // Who misses the button doesn't send the chapter away.
  pressable(new Picture('new_chapter_popup', inside));
  const written = { ...inside, fill: darkBlue, wrap: 520 };
  // An empty name falls back to the number too: after chapter 2 it reads "Chapter 3".
  new Label(next_chapter || `Chapter ${finished + 1}`, { ...written, y: -96, size: 32 });
  new Label(next_chapter_description ?? '', { ...written, y: 104, size: 25 }).fitInto(520, 36);
  const shine = (strip: string, y: number) => playForever(strip, 12, { ...inside, y });
  shine('new_chapter_available_title_animation', -135);
  const play = () => {
    parent.destroy();
    // One that is still to come is selected when it arrives.
    const isHere = finished + 1 < config.global.chapters.length;
    // Called before the selection changes, so `onClose` still finds the old one. If chapter 2 is
    // finished and `chapters` has a length of 4, 3 < 4 then selects chapter 3; with a length of 3
    // the selection stays.
    onClose(true);
    if (isHere) Object.assign(config.global, { selected_chapter: finished + 1, selected_level: 1 });
  };
  addButton(game, 'pop_up_end_scene_mobilna_btn_continue', { y: 158, parent: panel, onPress: play });
  shine('new_chapter_available_play_animation', 153);

  clock.tween(background, { alpha: 1 }, 500);
  // Runs when the panel's 1000 milliseconds are over; only now does the hint appear, together with
  // the listener that makes it true.
  const onEnd = () => {
    clock.tween(orvia, { alpha: 1 }, 300);
    addTapHint(game, parent, 'Tap anywhere to cancel');
    beside.onDown.addOnce(() => {
      sounds.play('button_clicked_audio');
      parent.destroy();
      onClose(false);
    });
  };
  clock.tween(panel, { scale: { x: 1, y: 1 } }, 1000, { ease: 'Elastic.Out', onEnd });
}
