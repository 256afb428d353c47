import { pressable } from '../../engine/input/Pressable';
import { Label } from '../../engine/Label';
import { GameState } from '../../GameState';
import { assetSets } from '../../loading/sets';
import { addScenery } from '../addScenery';
import { addVeil } from '../addVeil';
import { PopUpGeneric } from '../generic/PopUpGeneric';
import type { Exhibit } from './Exhibit';
import { exhibits } from './exhibits';

const rows = 16;

/** What the kit shows of pictures that are loaded with the areas that use them. */
const ofOtherAreas =
  /^(btn_accept|social_record|gui_top_mapmobilna_btn_|animated_coin$|balloon_body_|diamond_animation|friendMap_gifts_panel_gift|map_lock_box|counter_collection|horse_care_reward|bushland_reward|popup_daily_challenge_reward|popup_daily_challenge_(task|default)|score_box_avatar0$)/;

/** Shows every piece of the interface kit, each at its key or at a tap on its name. Escape leads back to the list. */
export class Gallery extends GameState {
  private shown?: Exhibit;

  override preload(): void {
    const { load, config } = this.game;
    const { map_shop, map_shop_group2, map_shop_group3, map_shop_group4, extra_buildings } = config.global;
    const shop = [map_shop, map_shop_group2, map_shop_group3, map_shop_group4];
    const areas = [...assetSets.map(extra_buildings), ...assetSets.memoryRoom];
    const others = areas.filter(({ key, kind }) => kind === 'bitmapFont' || ofOtherAreas.test(key));
    const common = assetSets.common(shop, extra_buildings);
    load.add([...assetSets.splash, ...assetSets.boot, ...assetSets.eventShop, ...common, ...others]);
  }

  override create(): void {
    const { game } = this;
    const { hud } = game;
    void game.textures.prepare(PopUpGeneric.pictures);
    addScenery(game, 'splash_background_image', hud);
    if (this.shown) {
      this.shown.show(game);
      this.addLink('< list', { x: 8, y: 8 });
      return;
    }
    addVeil(game, hud, 0.5);
    for (const [at, exhibit] of exhibits.entries()) {
      this.addLink(`${exhibit.key}   ${exhibit.name}`, { x: 40 + Math.floor(at / rows) * 330, y: 30 + (at % rows) * 36 }, exhibit);
    }
  }

  /** Each piece gets a fresh screen; without one the list comes back. */
  open(exhibit?: Exhibit): void {
    this.shown = exhibit;
    this.game.screens.start('map_build');
  }

  private addLink(text: string, place: { x: number; y: number }, exhibit?: Exhibit): void {
    const link = new Label(text, { ...place, size: 20, outline: { color: '#3f280f', width: 4 }, parent: this.game.hud });
    pressable(link, { priority: 999 }).onTap.add(() => this.open(exhibit));
  }
}
