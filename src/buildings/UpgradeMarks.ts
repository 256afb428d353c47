import type { PointData } from 'pixi.js';
import { Group, type Placement } from '../engine/Group';
import type { Game } from '../Game';
import type { UpgradeName } from '../record';
import { playOnce } from '../ui/playOnce';
import { siteOf, type UpgradeSite } from './UpgradeSite';
import { WaitingGift } from './WaitingGift';
import { WorkPanel } from './WorkPanel';
import type { Work } from './Works';

interface MarksOptions extends Placement {
  /** Where the panel of a running upgrade stands, and where the butterflies wait after it. */
  panel: PointData;
  gift: PointData;
  /** An upgrade has begun or ended: the building may look different now. */
  onChange?: () => void;
  /** The butterflies are there; `isNew` when their upgrade has ended before the player's eyes. */
  onGift?: (gift: WaitingGift, isNew: boolean) => void;
  onTaken?: () => void;
}

const burst = 800;

/** All that stands over a special building because of its upgrades: the panel, fireworks, and the butterflies that wait. */
export class UpgradeMarks extends Group {
  gift?: WaitingGift;
  private readonly site: UpgradeSite;
  private panel?: WorkPanel;

  constructor(
    private readonly game: Game,
    upgrade: UpgradeName,
    private readonly options: MarksOptions,
  ) {
    super({ parent: options.parent });
    this.site = siteOf(game.config.global, upgrade);
    for (const signal of [game.works.begun, game.works.ended]) signal.addUntilGone(this.follow, this);
    this.show(false);
  }

  private follow({ id }: Work): void {
    if (id !== this.site.id) return;
    this.options.onChange?.();
    this.show(true);
  }

  private show(isNew: boolean): void {
    const { game, options, site } = this;
    this.panel?.destroy();
    this.panel = site.isRunning
      ? new WorkPanel(game, site, { picture: 'panel_special_building', ...options.panel, parent: this })
      : undefined;
    if (!site.isWaiting) return;
    game.sounds.play('map_item_construction_completed_audio');
    playOnce('map_item_construction_completed', this, { x: 0, y: 0 });
    game.clock.after(burst, () => this.offer(isNew));
  }

  private offer(isNew: boolean): void {
    const { game, options, site } = this;
    if (this.destroyed || this.gift) return;
    this.gift = new WaitingGift(game, {
      ...options.gift,
      strip: 'butterfly_building',
      goods: () => ({ butterflies: site.butterflies }),
      take: () => site.empty(),
      onTaken: () => {
        this.gift = undefined;
        options.onTaken?.();
      },
      parent: this,
    });
    options.onGift?.(this.gift, isNew);
  }
}
