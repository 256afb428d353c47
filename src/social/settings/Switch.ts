/*
 * Shows an on/off state that the caller keeps: the button only asks `isOn`, once when built and
 * again after a press has run `onPress`, so the colours follow what that has just changed.
 */
import type { Placement } from '../../engine/Group';
import type { Game } from '../../Game';
import type { ButtonOptions } from '../../ui/addButton';
import { Color } from '../../ui/enums';
import { GenericButton } from '../../ui/generic/GenericButton';

interface SwitchOptions extends Placement, ButtonOptions {
  text: string;
  width: number;
  isOn?: () => boolean;
}

const grey = { body: 0xbdb7ad, glow: 0x8d877d };

/** A button that is lit as long as something is on. */
export class Switch extends GenericButton {
  private readonly isOn: () => boolean;

  constructor(game: Game, { isOn = () => true, onPress, ...options }: SwitchOptions) {
    const press = () => {
      onPress?.();
      // `onPress` may have destroyed this button, which then has nothing left to paint.
      if (!this.destroyed) this.update();
    };
    // Callers may override the height, but not `press`, which stands last.
    super(game, { height: 45, ...options, onPress: press });
    this.isOn = isOn;
    this.update();
  }

  update(): void {
    const isOn = this.isOn();
    this.btn_background.tint = isOn ? Color.ORVIA_BUTTON_GREEN : grey.body;
    this.btn_central_glow.tint = isOn ? Color.ORVIA_BUTTON_YELLOW : grey.glow;
    this.description_text.alpha = isOn ? 1 : 0.75;
  }
}
