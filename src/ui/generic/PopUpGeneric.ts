import type { Container } from 'pixi.js';
import type { Running } from '../../engine/Clock';
import { pressable } from '../../engine/input/Pressable';
import { Picture } from '../../engine/Picture';
import { Signal } from '../../engine/Signal';
import type { Game } from '../../Game';
import { addButton } from '../addButton';
import { Color } from '../enums';
import { playForever } from '../playForever';
import { PopUpLayer } from '../popUps/PopUpLayer';
import { addTapHint } from '../popUps/tapAnywhere';
import { BackgroundGlitter } from './BackgroundGlitter';
import { GenericButton } from './GenericButton';
import { PanelImage } from './PanelImage';
import { PopUpBackground } from './PopUpBackground';

const lock = 'closing pop-up';
const fade = 200;
/** A panel that moves aside stays so far from the screen's edge. */
const panelEdge = 60;

/** A pop-up made of generated parts. A subclass sets what it wants, calls `initialize` and listens to the signals. */
export abstract class PopUpGeneric extends PopUpLayer {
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

  readonly onConfirm = new Signal();
  /** The pop-up closes, or its second button was pressed. */
  readonly onClose = new Signal();

  panel_width = 300;
  panel_height = 300;
  isTwoPiecePanel = false;
  color = 0xffffff;
  secondary_color = 0xaaff00;
  /** Neither a tap nor a close button takes it away. */
  mustConfirm = false;
  hasCancelButton = false;
  numberOfButtons = 0;
  buttonsWidth = 200;
  buttonsHeight = 50;
  buttons_color: number = Color.ORVIA_BUTTON_GREEN;
  buttons_secondary_color: number = Color.ORVIA_BUTTON_YELLOW;
  buttonFontSize = 30;
  buttonsShouldShine = false;
  /** A button without a text is not there. */
  button_1_text = '';
  button_2_text = '';
  button_1_icon_key = '';
  button_2_icon_key = '';
  button_1_callback = () => this.onConfirm.dispatch();
  button_2_callback = () => this.onClose.dispatch();
  headline_text = '';
  headlineShouldHaveStripes = true;
  message_text = '';
  hasBorders = true;
  hasShadow = false;
  strokePosition = 0;
  hasInsidePanel = false;
  shouldAnimateCreation = true;
  character_key = '';
  character_isRight = false;
  hasGlow = false;
  cameo = '';
  /** A badge on the panel's upper edge. */
  regalia_key = '';
  hasGlitterAnimation = false;
  glitter_color = 0xffffff;
  hasFlowers = false;
  hasVines = false;
  hasVinesOnPanelTwo = false;

  /** The panel is fully there. */
  readonly onShown = new Signal();
  background!: PopUpBackground;
  panel!: PanelImage;
  btn_cancel?: Picture;
  button_1?: GenericButton;
  character?: Picture;
  private readonly opening: Running[] = [];
  private isClosing = false;

  constructor(game: Game) {
    super(game);
    game.sounds.play('show_popup_audio');
  }

  /** Builds and shows the pop-up; a subclass may add its own parts to the panel afterwards. */
  initialize(): void {
    const { game } = this;
    this.numberOfButtons = [this.button_1_text, this.button_2_text].filter(Boolean).length;
    this.createBackground();
    this.createPanel();
    if (this.character_key && game.cache.has(this.character_key)) this.character = this.createCharacter();
    this.createGlitter();
  }

  /** Closes the pop-up. */
  onCancel(): void {
    if (this.destroyed || this.isClosing) return;
    this.isClosing = true;
    const { game, panel } = this;
    for (const tween of this.opening) tween.stop();
    this.close();
    game.sounds.play('button_clicked_audio');
    game.input.lock(lock);
    if (this.shouldAnimateCreation) {
      for (const part of this.children) game.clock.tween(part, { alpha: 0 }, fade);
      game.clock.tween(panel, { scale: { x: 1.2, y: 1.2 } }, fade, { onEnd: () => this.destroy() });
    }
    this.onClose.dispatch();
    this.onClose.dispose();
    this.onConfirm.dispose();
    if (!this.shouldAnimateCreation) this.destroy();
  }

  override destroy(): void {
    if (this.destroyed) return;
    this.game.input.unlock(lock);
    super.destroy();
  }

  /** An endless sparkle, on the panel when no parent is given. */
  createShine(x: number, y: number, parent: Container = this.panel): Picture {
    return shine('orvias_lens_vadenje', x, y, parent);
  }

  private createBackground(): void {
    const { game, color, secondary_color, hasGlow } = this;
    const hasTapHint = !this.hasCancelButton && !this.mustConfirm && this.numberOfButtons < 2;
    this.background = this.addChild(new PopUpBackground(game, { color, secondary_color, hasGlow }));
    this.fadeIn(this.background);
    const press = pressable(this.background);
    if (!hasTapHint) return;
    press.onDown.addOnce(this.onCancel, this);
    this.fadeIn(addTapHint(game, this));
  }

  private createPanel(): void {
    const { game, panel_width, panel_height, headline_text, message_text, cameo, hasFlowers, hasVines, numberOfButtons } = this;
    const { color, secondary_color, headlineShouldHaveStripes, hasBorders, hasGlow, hasShadow, hasInsidePanel, strokePosition } = this;
    const look = { color, secondary_color, headlineShouldHaveStripes, hasBorders, hasGlow, hasShadow, hasInsidePanel, strokePosition };
    const hasCancelButton = this.hasCancelButton && !this.mustConfirm;
    const upper = { ...look, panel_width, panel_height, headline_text, cameo, hasVines, hasCancelButton };
    const message = { message_text, hasFlowers, numberOfButtons };
    const place = { x: game.game_width / 2, y: game.game_height / 2, parent: this };
    if (this.isTwoPiecePanel) {
      this.panel = new PanelImage(game, { ...upper, isTwoPiecePanel: true }, place);
      const size = { panel_width: panel_width + 150, panel_height: panel_height - 175 };
      const lower = { ...look, ...size, ...message, hasVines: this.hasVinesOnPanelTwo };
      new PanelImage(game, lower, { y: 175 / 1.5, parent: this.panel });
    } else this.panel = new PanelImage(game, { ...upper, ...message }, place);
    this.createButtons();
    const badge = { x: 15, y: 22 - panel_height / 2, anchor: { x: 0.5, y: 1 }, scale: 0.65, parent: this.panel };
    if (this.regalia_key) new Picture(this.regalia_key, badge);

    const press = pressable(this.panel);
    if (!this.hasCancelButton && !this.mustConfirm) press.onDown.addOnce(this.onCancel, this);
    if (!this.shouldAnimateCreation) {
      this.onShown.dispatch();
      return;
    }
    this.fadeIn(this.panel, () => this.onShown.dispatch());
    this.panel.scale.set(1.5);
    this.opening.push(game.clock.tween(this.panel, { scale: { x: 1, y: 1 } }, 800, { ease: 'Elastic.Out' }));
  }

  private createButtons(): void {
    const { game, panel, panel_width, panel_height } = this;
    if (this.hasCancelButton && !this.mustConfirm) {
      const place = { x: panel_width / 2 + 3, y: -panel_height / 2 + 2, parent: panel };
      this.btn_cancel = addButton(game, 'btn_cancel2', { ...place, sound: null, onPress: () => this.onCancel() });
    }
    const y = panel_height / 2 - 35;
    const apart = this.numberOfButtons === 2 ? (this.buttonsWidth + 30) / 2 : 0;
    const add = (text: string, icon: string, x: number, onPress: () => void) => {
      const look = { width: this.buttonsWidth, height: this.buttonsHeight, fontSize: this.buttonFontSize };
      const colours = { color: this.buttons_color, color2: this.buttons_secondary_color };
      const button = new GenericButton(game, { text, icon, x, y, ...look, ...colours, parent: panel, onPress });
      if (this.buttonsShouldShine) shine('new_chapter_available_play_animation', 0, 0, button).width = this.buttonsWidth;
      return button;
    };
    if (this.button_1_text) this.button_1 = add(this.button_1_text, this.button_1_icon_key, -apart, () => this.button_1_callback());
    if (this.button_2_text) add(this.button_2_text, this.button_2_icon_key, apart, () => this.button_2_callback());
  }

  private createGlitter(): void {
    if (!this.hasGlitterAnimation) return;
    const { panel, glitter_color, panel_width, panel_height } = this;
    const place = { x: panel.x + 15, y: panel.y - 35 };
    const glitter = new BackgroundGlitter(glitter_color, panel_width * 1.2, panel_height * 1.15, place);
    this.addChildAt(glitter, 1);
    this.fadeIn(glitter);
  }

  /** Somebody slides in and stops where he hides 30 pixels of the panel, which makes room for him on a narrow screen. */
  private createCharacter(): Picture {
    const { game, character_key: key, character_isRight, panel, panel_width } = this;
    const side = character_isRight ? 1 : -1;
    const looksRight = key.includes('1_');
    const character = playForever(key, 12, { y: game.game_height, anchor: { x: 0.5, y: 1 }, parent: this });
    const half = character.width / 2;
    const middle = game.game_width / 2;
    const beside = panel_width / 2 - 30 + half;
    panel.x -= side * Math.max(0, Math.min(beside + half - middle, middle - panel_width / 2 - panelEdge));
    character.x = character_isRight ? game.game_width + half : -half;
    if (looksRight === character_isRight) character.scale.x = -1;
    game.clock.tween(character, { x: panel.x + side * beside }, 600, { ease: 'Exponential.Out' });
    return character;
  }

  private fadeIn(part: Container, onEnd?: () => void): void {
    if (!this.shouldAnimateCreation) return;
    part.alpha = 0;
    this.opening.push(this.game.clock.tween(part, { alpha: 1 }, fade, { onEnd }));
  }
}

function shine(strip: string, x: number, y: number, parent: Container): Picture {
  return playForever(strip, 10 + Math.floor(5 * Math.random()), { x, y, anchor: 0.5, parent });
}
