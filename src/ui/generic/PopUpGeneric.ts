/*
 * Assembles a pop-up from a settings object: background first, then panel, buttons, character and
 * glitter, with later parts relying on earlier ones. Presses either dispatch a signal to whoever
 * opened it or lead to `onCancel`, which fades everything out and ends in `destroy`. The opening
 * tweens are collected so that closing can stop them halfway, and an input lock covers the time of
 * the fade.
 */
import type { Container } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { playForever } from '../playForever';
import { PopUpLayer } from '../popUps/PopUpLayer';
import { addTapHint } from '../popUps/tapAnywhere';
import { BackgroundGlitter } from './BackgroundGlitter';
import { GenericButton } from './GenericButton';
import { PanelImage } from './PanelImage';
import { PopUpBackground } from './PopUpBackground';
import { type PopUpSettings, usualSettings } from './PopUpSettings';

const lock = 'closing pop-up';
const fade = 200;
/** A panel that moves aside stays so far from the screen's edge. */
const panelEdge = 60;

/** A pop-up made of generated parts. Whoever opens it may add parts of its own to the panel. */
export class PopUpGeneric extends PopUpLayer {
  /** Its large pictures. A screen that will show such a pop-up has them prepared, so that it opens at once. */
  static readonly pictures = [
    'generic_rays_inner_oreo',
    'generic_rays_outer_oreo',
    'generic_rays',
    'generic_panel_border_glow',
    'panel_shadow',
    'orvias_lens_vadenje',
    'transp_bottom',
  ];

  /** The first button was pressed. */
  readonly onConfirm = new Signal();
  /** The pop-up closes, or its second button was pressed. */
  readonly onClose = new Signal();
  readonly panel: PanelImage;
  readonly character?: Picture;
  /** Its close button and those in the row. */
  readonly buttons: Container[] = [];
  private readonly settings: PopUpSettings;
  private readonly opening: Running[] = [];
  private isClosing = false;

  constructor(game: Game, settings: Partial<PopUpSettings>) {
    super(game);
    game.sounds.play('show_popup_audio');
    const { mustConfirm, hasCancelButton = false, character_key } = settings;
    // Defaults fill only what is left out; a setting given explicitly as `undefined` still
    // overrides its default. `mustConfirm` wins over a requested close button.
    this.settings = { ...usualSettings, ...settings, hasCancelButton: hasCancelButton && !mustConfirm };
    this.addBackground();
    this.panel = this.addPanel();
    const press = pressable(this.panel);
    if (!hasCancelButton && !mustConfirm) press.onDown.addOnce(this.onCancel, this);
    this.addButtons();
    if (character_key && game.cache.has(character_key)) this.character = this.addCharacter();
    // Must come after the character, who may push the panel aside, since the glitter takes its
    // place from the panel.
    this.addGlitter();
  }

  /** Closes the pop-up. */
  onCancel(): void {
    // Several things can ask for closing, such as background, panel and close button, so a second
    // call during the fade is ignored.
    if (this.destroyed || this.isClosing) return;
    this.isClosing = true;
    const { game, panel } = this;
    const { shouldAnimateCreation } = this.settings;
    // An opening tween still running would go on raising the alpha or changing the scale against
    // the closing ones. The spring lasts 800 ms, so this is easily reached.
    for (const tween of this.opening) tween.stop();
    this.close();
    game.sounds.play('button_clicked_audio');
    game.input.lock(lock);
    if (shouldAnimateCreation) {
      for (const part of this.children) game.clock.tween(part, { alpha: 0 }, fade);
      game.clock.tween(panel, { scale: { x: 1.2, y: 1.2 } }, fade, { onEnd: () => this.destroy() });
    }
    // Listeners are told at once, not after the fade, and while the pop-up still exists. Both
    // signals are disposed of right afterwards, so nothing is heard from them later.
    this.onClose.dispatch();
    this.onClose.dispose();
    this.onConfirm.dispose();
    if (!shouldAnimateCreation) this.destroy();
  }

  override destroy(): void {
    if (this.destroyed) return;
    // Unlocking here rather than at the tween's end means that a pop-up destroyed in the middle of
    // its fade does not leave the input locked.
    this.game.input.unlock(lock);
    super.destroy();
  }

  /** An endless sparkle, on the panel when no parent is given. */
  createShine(x: number, y: number, parent: Container = this.panel): Picture {
    return shine('orvias_lens_vadenje', x, y, parent);
  }

  private get numberOfButtons(): number {
    const { button_1_text, button_2_text } = this.settings;
    return [button_1_text, button_2_text].filter(Boolean).length;
  }

  private addBackground(): void {
    const { game, numberOfButtons, settings } = this;
    const background = this.addChild(new PopUpBackground(game, settings));
    this.fadeIn(background);
    const press = pressable(background);
    // Tapping beside the panel closes it only when there is no close button, no duty to confirm
    // and at most one button. The hint to tap appears under the same conditions.
    if (settings.hasCancelButton || settings.mustConfirm || numberOfButtons > 1) return;
    press.onDown.addOnce(this.onCancel, this);
    this.fadeIn(addTapHint(game, this));
  }

  private addPanel(): PanelImage {
    const { game, numberOfButtons } = this;
    const { isTwoPiecePanel, regalia_key, message_text, hasFlowers, hasVinesOnPanelTwo, ...look } = this.settings;
    const { panel_width, panel_height } = look;
    const message = { message_text, hasFlowers, numberOfButtons };
    const place = { x: game.game_width / 2, y: game.game_height / 2, parent: this };
    // In two pieces the message and the flowers go to the lower panel, so the upper one is drawn
    // without them.
    const panel = new PanelImage(game, isTwoPiecePanel ? { ...look, isTwoPiecePanel } : { ...look, ...message }, place);
    if (isTwoPiecePanel) {
      // The lower piece is wider and flatter: a panel of 300 by 300 gets one of 450 by 125. As a
      // child of the first it moves and scales along with it.
      const size = { panel_width: panel_width + 150, panel_height: panel_height - 175 };
      // Spread last, so that it overrides `look` and the headline and cameo are not drawn twice.
      const bare = { headline_text: '', cameo: '', hasCancelButton: false, hasVines: hasVinesOnPanelTwo };
      new PanelImage(game, { ...look, ...size, ...message, ...bare }, { y: 175 / 1.5, parent: panel });
    }
    const badge = { x: 15, y: 22 - panel_height / 2, anchor: { x: 0.5, y: 1 }, scale: 0.65, parent: panel };
    if (regalia_key) new Picture(regalia_key, badge);
    if (!look.shouldAnimateCreation) return panel;
    this.fadeIn(panel);
    panel.scale.set(1.5);
    this.opening.push(game.clock.tween(panel, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' }));
    return panel;
  }

  private addButtons(): void {
    const { buttons, game, numberOfButtons, panel: parent, settings } = this;
    const { panel_width, panel_height, buttonsWidth: width, buttonsHeight: height, buttonFontSize: fontSize } = settings;
    if (settings.hasCancelButton) {
      const place = { x: panel_width / 2 + 3, y: 2 - panel_height / 2, parent };
      buttons.push(addButton(game, 'btn_cancel2', { ...place, sound: null, onPress: () => this.onCancel() }));
    }
    const look = { width, height, fontSize, color: settings.buttons_color, color2: settings.buttons_secondary_color };
    // Two buttons 200 wide stand at -115 and 115, which leaves 30 between them. A single one
    // stands in the middle, whichever of the two it is.
    const apart = numberOfButtons === 2 ? (width + 30) / 2 : 0;
    const add = (text: string, icon: string, x: number, signal: Signal) => {
      if (!text) return;
      const place = { x, y: panel_height / 2 - 35, parent };
      // A press only dispatches the signal; closing the pop-up is left to the listener.
      const button = new GenericButton(game, { text, icon, ...look, ...place, onPress: () => signal.dispatch() });
      if (settings.buttonsShouldShine) shine('new_chapter_available_play_animation', 0, 0, button).width = width;
      buttons.push(button);
    };
    add(settings.button_1_text, settings.button_1_icon_key, -apart, this.onConfirm);
    add(settings.button_2_text, settings.button_2_icon_key, apart, this.onClose);
  }

  private addGlitter(): void {
    const { panel, settings } = this;
    if (!settings.hasGlitterAnimation) return;
    const place = { x: panel.x + 15, y: panel.y - 35 };
    const glitter = new BackgroundGlitter(settings.glitter_color, settings.panel_width * 1.2, settings.panel_height * 1.15, place);
    // Index 1 lies just above the background, which was added first, and so behind the panel.
    this.addChildAt(glitter, 1);
    this.fadeIn(glitter);
  }

  /** Somebody slides in and stops where he hides 30 pixels of the panel, which makes room for him on a narrow screen. */
  private addCharacter(): Picture {
    const { game, panel } = this;
    const { character_key: key, character_isRight, panel_width } = this.settings;
    const side = character_isRight ? 1 : -1;
    const looksRight = key.includes('1_');
    const character = playForever(key, 12, { y: game.game_height, anchor: { x: 0.5, y: 1 }, parent: this });
    const half = character.width / 2;
    const middle = game.game_width / 2;
    const beside = panel_width / 2 - 30 + half;
    // The panel gives way by as much as the character would stick out, but keeps `panelEdge` free
    // on its other side. On a screen 1000 wide, a panel of 400 and a character of 400 on the right
    // give `beside` 370, so 70 are missing: the panel moves to 430 and the character ends exactly
    // at 1000.
    panel.x -= side * Math.max(0, Math.min(beside + half - middle, middle - panel_width / 2 - panelEdge));
    character.x = character_isRight ? game.game_width + half : -half;
    // Mirrors whoever would otherwise look away from the panel; a key containing `1_` counts as
    // drawn looking right.
    if (looksRight === character_isRight) character.scale.x = -1;
    game.clock.tween(character, { x: panel.x + side * beside }, 600, { ease: 'Exponential.Out' });
    return character;
  }

  private fadeIn(part: Container): void {
    // Without animation the part keeps its full alpha and no tween is recorded.
    if (!this.settings.shouldAnimateCreation) return;
    part.alpha = 0;
    this.opening.push(this.game.clock.tween(part, { alpha: 1 }, fade));
  }
}

function shine(strip: string, x: number, y: number, parent: Container): Picture {
  return playForever(strip, 10 + Math.floor(5 * Math.random()), { x, y, anchor: 0.5, parent });
}
