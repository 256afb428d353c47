import { GameState } from '../GameState';

/** The first screen: it settles what holds for the whole run. */
export class Boot extends GameState {
  override create(): void {
    const { config, screens, shell } = this.game;
    shell.app.hideSplash();
    shell.app.keepAwake();
    // Whoever knows the device id can sign in with it.
    shell.analytics?.setUserId(config.salt_id);
    // Beside the canvas: phones have black edges.
    if (shell.device.kind !== 'desktop') document.body.style.background = '#000';
    screens.start('loading');
  }
}
