import type { PointData } from 'pixi.js';
import { Group, type Placement } from '../engine/Group';
import type { Picture } from '../engine/Picture';
import type { Game } from '../Game';
import type { UpgradeName } from '../record';
import { siteOf, type UpgradeSite } from '../record/UpgradeSite';
import { playOnce } from '../ui/playOnce';
import { newLook } from './newLook';
import { showMoment } from './showMoment';
import { WaitingGift } from './WaitingGift';
import { WorkPanel } from './WorkPanel';
import type { Work } from './Works';

interface MarksOptions extends Placement {
  /** The building itself. */
  picture: Picture;
  /** Where the panel of a running upgrade stands, and where the butterflies wait after it. */
  panel: PointData;
  gift: PointData;
  onPanel?: (panel: WorkPanel) => void;
  /** Brings the player's view there. */
  bring?: () => Promise<void>;
  /** An upgrade has begun or ended: the building may look different now. */
  onChange?: () => void;
  /** The butterflies are there; `isNew` when their upgrade has ended before the player's eyes. */
  onGift?: (gift: WaitingGift, isNew: boolean) => void;
  onTaken?: () => void;
}

const burst = 800;

/** All that stands over a special building because of its upgrades: the panel, light and sparks, and the butterflies that wait. */
export class UpgradeMarks extends Group {
  gift?: WaitingGift;
  private readonly site: UpgradeSite;
  private panel?: WorkPanel;

  constructor(
    private readonly game: Game,
    private readonly upgrade: UpgradeName,
    private readonly options: MarksOptions,
  ) {
    super({ parent: options.parent });
    const { works } = game;
    this.site = siteOf(game.config.global, upgrade);
    const isOwn = ({ id }: Work) => id === this.site.id;
    works.begun.addUntilGone((work) => isOwn(work) && this.begin(), this);
    works.ended.addUntilGone((work) => isOwn(work) && this.end(), this);
    this.showPanel();
    if (this.site.isWaiting) this.remind();
  }

  private begin(): void {
    const { bring, onChange, picture } = this.options;
    const reveal = () => {
      this.showPanel();
      onChange?.();
    };
    this.game.works.celebrated.delete(this.site.id);
    showMoment(this.game, picture, { bring, reveal });
  }

  private end(): void {
    this.showPanel();
    this.celebrate(() => this.offer(true));
  }

  /** It was finished while she was elsewhere. */
  private remind(): void {
    const { game, site } = this;
    game.sounds.play('map_item_construction_completed_audio');
    playOnce('map_item_construction_completed', this, { x: 0, y: 0 });
    game.clock.after(burst, () => this.offer(false));
    if (!game.works.celebrated.has(site.id)) this.celebrate();
  }

  /** It keeps its old look until she sees it change. */
  private celebrate(onEnd?: () => void): void {
    const { game, site, upgrade } = this;
    const { bring, onChange, picture } = this.options;
    const reveal = () => {
      game.works.celebrated.add(site.id);
      onChange?.();
    };
    showMoment(game, picture, { bring, reveal, card: () => newLook(game, upgrade), onEnd });
  }

  private showPanel(): void {
    const { game, options, site } = this;
    this.panel?.destroy();
    this.panel = site.isRunning
      ? new WorkPanel(game, site, { picture: 'panel_special_building', ...options.panel, parent: this })
      : undefined;
    if (this.panel) options.onPanel?.(this.panel);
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
