/*
 * Shows a panel where coins buy food, wear and toys for the dog and where owned things can be put
 * on again. Each card gets a function that reads its item's current state, so a purchase or a
 * change of wear first alters the record, then dresses the dog and redraws the shop. The tap
 * handlers use the dog, shop and mood bar created further down, so they must not run before the
 * panel is built.
 */
import { Picture } from '../../engine/Picture';
import type { Game } from '../../Game';
import type { PetItemRecord } from '../../record';
import { showCard } from '../../ui/popUps/showCard';
import { tell } from '../../ui/popUps/tell';
import { GoodsCard, type Offer } from '../../ui/shop/GoodsCard';
import { ShopPanel } from '../../ui/shop/ShopPanel';
import { offerStep, stepDone } from '../../ui/walkthrough/steps';
import { DressedDog } from './DressedDog';
import { type DogGroup, dogGroups, equip, isOpen, itemsOf, newsIn, takeItem } from './dogItems';
import { MoodBar } from './MoodBar';

const tabsAt = 130;
/** On a narrow screen the mood's heart keeps clear of the tabs. */
const moodAt = 268;
/** The cards have slid in. */
const shown = 900;

/** Food, wear and toys for the dog. `onClose` hears whether anything was bought. */
export function openDogShop(game: Game, onClose?: (hasBought: boolean) => void): void {
  const { clock, config, game_width, game_height, resolution_coef_x: wide } = game;
  const { global } = config;
  const hasLearnt = global.walkthrough_petupgrade_buy.pass;
  let hasBought = false;

  const buy = (group: DogGroup, item: PetItemRecord) => {
    const { max_pet_mood } = global;
    // The lesson moves on before the checks, so a refused purchase counts for it too. A full mood
    // is checked ahead of the coins and stops wear and toys as well as food.
    stepDone(game, 'petupgrade_buy');
    offerStep(game, 'petupgrade_mood', mood, { angle: 'down' });
    if (config.mood_points >= max_pet_mood) {
      // A treat is a treat, also for a happy dog.
      game.challengeManager.did({ dog_item_bought: true }, (hasWon) => hasWon || refuseFull(game));
      return;
    }
    const price = { coins: item.price };
    if (!game.purse.has(price)) {
      tell(game, global.no_coins_text);
      return;
    }
    hasBought = true;
    game.purse.earn({ coins: -item.price, mood_points: item.mood_points }, { change: () => takeItem(config, group, item.id) });
    dog.dress();
    shop.redraw();
    game.challengeManager.did({ dog_item_bought: true });
  };

  const wear = (group: DogGroup, item: PetItemRecord) => {
    equip(global, group, item.id);
    game.saveGameManager.saveGame();
    dog.dress();
    shop.redraw();
  };

  const offer = (group: DogGroup, item: PetItemRecord) => (): Offer => {
    const { name, source: picture, price, mood_points, stars_needed: need, bought, equipped } = item;
    const card = { name, picture, price: { coins: price }, reward: { mood_points } };
    // This test comes first, so an item that isn't open has no button, whatever its other flags
    // say.
    if (!isOpen(config, item)) return { ...card, stars: { have: config.stars, need } };
    const preview = { picture: 'petUpgrade_btn_preview', onTap: () => dog.dress({ group, item }) };
    if (!bought) {
      const button = { picture: 'mapSB_btn_buy', onTap: () => buy(group, item) };
      return { ...card, button, preview: group === 1 ? undefined : preview };
    }
    const line = 'Already owned!';
    if (equipped) return { ...card, line, button: { picture: 'petUpgrade_btn_equipped', onTap: () => {} } };
    return { ...card, line, button: { picture: 'petUpgrade_btn_equip', onTap: () => wear(group, item) } };
  };

  const tabs = dogGroups.map((group, at) => {
    const items = itemsOf(global, group);
    // Taken once, before onSeen marks the items, so the count and the starting card still refer to
    // what was new on opening.
    const news = newsIn(config, group);
    const onSeen = () => {
      for (const item of news) item.seen = true;
    };
    // If the second and fourth of five items are new, the tab starts at index 3, or at 0 while the
    // first purchase is still to be learnt. Without news it starts at the remembered card.
    return {
      picture: `petUpgrade_btn_group${group}`,
      cards: items.map((item) => new GoodsCard(game, offer(group, item))),
      unseen: news.length,
      start: news.length ? items.indexOf(hasLearnt ? news.at(-1)! : items[0]) : game.dogShopMemory.cards[at],
      onSeen,
    };
  });

  const panel = new Picture('petUpgrade_panel_dog', { anchor: { x: 1, y: 0.5 } });
  // With a game width of 1000 and a panel 300 wide, x is (130 + 1000 - 300) / 2 = 415, halfway
  // between the tabs and the panel's left edge at 700.
  const shop = new ShopPanel(game, {
    goods: ['coins'],
    tabs,
    x: (tabsAt + game_width - panel.width) / 2,
    tab: game.dogShopMemory.tab,
    onClose(left) {
      game.dogShopMemory = left;
      game.new_pet_item_available = false;
      game.screen?.getComponent('gui_top')?.refresh?.();
      onClose?.(hasBought);
    },
  });
  panel.position.set(game_width, game_height / 2);
  // Below the counters and the way out, above the cards that slide under it.
  shop.addChildAt(panel, shop.children.length - 2);
  const dog = new DressedDog(game, { x: -panel.width / 2, y: 40, parent: panel });
  // At a coefficient of 1 the second value is 246.5, so 268 wins; at 1.2 it is 295.8 and the bar
  // moves right.
  const mood = new MoodBar(game, { x: Math.max(moodAt, 246.5 * wide), y: 34, parent: shop });

  const [firstFood] = tabs[0].cards;
  // The player may close the shop during this wait, and a first food that isn't open has no button
  // to point at.
  clock.after(shown, () => {
    if (!shop.destroyed && firstFood.button) offerStep(game, 'petupgrade_buy', firstFood.button, { angle: 'right' });
  });
  if (global.first_dog_collar) {
    global.first_dog_collar = false;
    offerStep(game, 'petupgrade_cloth', shop.tabButton(1)!, { angle: 'right' });
  }
}

const refuseFull = (game: Game) =>
  showCard(game, {
    panel: 'simple_popup',
    title: 'Mood Bar',
    text: 'Reraza is happy!\nMood bar is already full.',
    picture: 'happy_dog',
    speaker: { picture: 'character1_2' },
  });
