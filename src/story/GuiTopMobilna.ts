import { GoodsBar } from '../ui/topBar/GoodsBar';

/** Energy, rubies and butterflies above the scene selection. */
export class GuiTopMobilna extends GoodsBar {
  constructor() {
    super({ goods: ['energy', 'diamonds', 'butterflies'], places: { energy: 314, diamonds: 578.5, butterflies: 790.5 } });
  }

  /** Tells once how energy comes back; true when it does. */
  lowEnergyWalk(): boolean {
    const { config, screen } = this.game;
    const { global } = config;
    const step = global.walkthrough_first_low_energy_select;
    if (step.pass || !global.walkForButterfliesPass) return false;
    global.first_time_low_energy = true;
    return screen?.getComponent('walkthrough')?.show({ x: 320, y: 50 }, step, 'first_low_energy_select', { angle: 'down' }) ?? false;
  }

  /** Tells once where more butterflies come from. */
  lowButterfliesWalk(): void {
    const { config, screen } = this.game;
    const step = config.global.walkthrough_first_low_butterfly_select;
    const target = this.counters.placeOf('butterflies')!;
    screen?.getComponent('walkthrough')?.show(target, step, 'first_low_butterflies_map', { angle: 'down', designCoords: false });
  }
}
