/*
 * Shows the remaining pieces: top bar, cards, rewards, segment bars, shops, an input line and
 * countdowns. Some exhibits are functions that lay out several pieces, others are descriptions
 * wrapped by `card` or `rewards`. The top bar and the shop of buildings work on the game's real
 * purse, so taps there earn and pay, while the other shop buttons do nothing.
 */
import type { Rewards } from '../../../economy/showRewards';
import { Label } from '../../../engine/Label';
import type { Game } from '../../../Game';
import { now, rows, type ShopItemRecord } from '../../../record';
import type { Goods } from '../../../record/goods';
import { addButton } from '../../addButton';
import { Countdown } from '../../Countdown';
import { Color } from '../../enums';
import { InputField } from '../../InputField';
import { type Card, showCard } from '../../popUps/showCard';
import { SegmentBar } from '../../SegmentBar';
import { GoodsCard, type Offer } from '../../shop/GoodsCard';
import { ShopPanel } from '../../shop/ShopPanel';
import { constructionText, durationText, fullClockText, roundText, shortClockText } from '../../timeTexts';
import { GoodsBar } from '../../topBar/GoodsBar';
import type { Exhibit } from '../Exhibit';

function showBar(game: Game): void {
  const { game_width, game_height, hud: parent } = game;
  const bar = new GoodsBar({
    buttons: () => [
      { picture: 'gui_top_mapmobilna_btn_settings', x: game_width - 46, y: 95, onPress: () => {} },
      { picture: 'gui_top_mapmobilna_btn_buildings_shop', x: game_width - 80, y: 576, mark: () => 3, onPress: () => {} },
      {
        picture: 'gui_top_mapmobilna_btn_surprise_box',
        x: game_width - 300,
        y: 576,
        // Visibility and mark are functions that read the config when called, so they follow the
        // number of boxes as it changes; a plain value would stay at what it was when the bar was
        // made.
        isThere: () => game.config.surprise_boxes > 0,
        mark: () => game.config.surprise_boxes,
        takes: ['surprise_boxes'],
        // Takes one box away; the last of the gifts below gives one back, so both directions can
        // be tried.
        onPress: () => game.purse.pay({ surprise_boxes: 1 }),
      },
    ],
  });
  // The constructor does not receive the game, so it is assigned here, before `preload` is called
  // by hand.
  bar.game = game;
  bar.preload();
  const gifts: Goods[] = [{ coins: 120 }, { diamonds: 3, energy: 40 }, { butterflies: 12 }, { surprise_boxes: 1 }];
  for (const [at, goods] of gifts.entries()) {
    // Subtracting 1.5 centres four buttons: they stand at -195, -65, 65 and 195 from the middle. A
    // fifth gift would need 2 instead. The same place is also where the earned goods start from.
    const place = { x: game_width / 2 + 130 * (at - 1.5), y: game_height / 2 };
    addButton(game, 'btn_claim_reward', { ...place, scale: 0.5, parent, onTap: () => game.purse.earn(goods, { from: place }) });
  }
}

/**
 * Keeps the description and shows the card only when the exhibit is opened, as `rewards` does
 * below.
 */
const card = (description: Card) => (game: Game) => showCard(game, description);

const rewards = (description: Rewards) => (game: Game) => game.show.rewards(description, () => {});

function showDays(game: Game): void {
  const { game_width, game_height, hud: parent } = game;
  // Common left edge for the bars; only the height differs.
  const at = (y: number) => ({ x: game_width / 2 - 290, y: game_height / 2 + y, parent });
  // Stops within a segment: two full ones and two thirds of the third.
  new SegmentBar(game, { ...at(-150), width: 115, hasDays: true }).fillTo(2 + 2 / 3);
  new SegmentBar(game, { ...at(0), width: 72, hasDays: true }).fillTo(5, { bursts: 'all' });
  new SegmentBar(game, { ...at(150), width: 90, segments: 4 }).fillTo(2.5, { bursts: 'all' });
}

function showShop(game: Game): void {
  // Turns a shop record into an offer. The thumbnail is preferred where the cache has one,
  // otherwise the source picture itself serves. Stars appear only above the 20 assumed to be
  // owned: a need of 25 gives 20 of 25, a need of 20 gives none.
  const building = ({ name, source, price, butterflies, buildingTime, stars_needed: need }: ShopItemRecord): Offer => {
    return {
      name,
      picture: game.cache.has(`${source}_thumbnail`) ? `${source}_thumbnail` : source,
      price: { coins: price },
      reward: { butterflies },
      line: `Building Time: ${roundText(buildingTime)}`,
      stars: need > 20 ? { have: 20, need } : undefined,
      button: { picture: 'mapSB_btn_buy', onTap: () => game.purse.pay({ coins: price }) },
    };
  };
  const collar: Offer = {
    name: 'Blue Collar',
    picture: 'petUpgrade_group2_item2',
    price: { coins: 200 },
    reward: { mood_points: 20 },
    preview: { picture: 'petUpgrade_btn_preview', onTap: () => {} },
    button: { picture: 'mapSB_btn_buy', onTap: () => {} },
  };
  // Everything not named again comes from `collar`; the button is replaced as a whole, so this one
  // has no `onTap`.
  const worn: Offer = { ...collar, preview: 'Already owned!', button: { picture: 'petUpgrade_btn_equipped' } };
  const place: Offer = {
    name: 'Windmill',
    picture: 'map_shop_group2_item3',
    frame: 'mapSB_frame_premium',
    button: { text: 'Place', onTap: () => {} },
  };
  // A card receives the function, not the finished offer. Each call makes new cards, so two tabs
  // can use the same list of buildings without sharing any.
  const cards = (offers: (() => Offer)[]) => offers.map((offer) => new GoodsCard(game, offer));
  const buildings = rows(game.config.global.map_shop_group2).map((row) => () => building(row));
  new ShopPanel(game, {
    goods: ['coins'],
    tab: 1,
    tabs: [
      {
        picture: 'map_shop_btn_group1',
        unseen: 2,
        cards: cards([() => collar, () => worn, () => place, () => ({ ...place, button: undefined, note: 'Already Built!' })]),
      },
      { picture: 'map_shop_btn_group2', cards: cards(buildings), start: 3 },
      { picture: 'map_shop_btn_group3', unseen: 12, cards: cards(buildings) },
    ],
  });
}

function showProducts(game: Game): void {
  // Prices come in both forms: the cards at odd positions, 1000 and 14500, take a function that
  // returns text, the others an amount of diamonds. Pictures count from 1, hence `at + 1`.
  const cards = [200, 1000, 5400, 14_500, 35_000].map(
    (value, at) =>
      new GoodsCard(game, () => ({
        name: String(value),
        icon: 'popup_coin_icon',
        picture: `rubies_buy_card_${at + 1}`,
        frame: 'shop_card_frame',
        price: at % 2 ? () => '$4.99' : { diamonds: 20 },
        button: { picture: 'shop_card_btn_buy', onTap: () => {} },
      })),
  );
  new ShopPanel(game, { goods: ['energy', 'coins', 'diamonds'], tabs: [{ cards }], step: 256, isPlain: true });
}

function showField(game: Game): void {
  const { game_width, game_height, hud: parent } = game;
  new InputField(game, { x: game_width / 2 - 150, y: game_height / 2 - 30, max: 20, parent }).setText('Reraza');
}

/** Each way to tell a time, for something that ends in two hours. */
function showTimes(game: Game): void {
  const { game_width, hud: parent, recordClock } = game;
  const texts = { fullClockText, shortClockText, constructionText, durationText, roundText };
  // Two hours and three seconds, so the step to below two hours comes soon after opening.
  let left = 7203;
  // The listener is added before the clock is taken up, so no report is missed. `left` falls by
  // the seconds reported, not by one for each tick of the timer.
  recordClock.passed.add((seconds) => {
    left -= seconds;
  });
  recordClock.takeUp({ save_time: now() });
  game.clock.every(1000, () => recordClock.settle());
  // The shorthand object makes each function's name its key, so the label beside a countdown names
  // the function that writes it.
  for (const [at, [name, text]] of Object.entries(texts).entries()) {
    const place = {
      x: game_width / 2,
      y: 150 + 70 * at,
      size: 34,
      outline: { color: Color.ORVIA_BROWN, width: 5 },
      anchor: { x: 0, y: 0.5 },
      parent,
    };
    // The position and size after the spread win over those in `place`; put before it, they would
    // be lost.
    new Label(name, { ...place, x: place.x - 260, size: 24 });
    // `left` is passed as a function, so the countdown can read the variable again; the bare
    // number would stay at 7203.
    new Countdown(game, { ...place, left: () => left, text });
  }
}

export const pieces: readonly Exhibit[] = [
  { key: 'K', name: 'top bar, with gifts', show: showBar },
  {
    key: 'L',
    name: 'card with a button',
    show: card({
      panel: 'simple_popup_btn',
      speaker: { picture: 'character1_2' },
      title: 'Upgrade unlocked',
      text: 'A cosy place to live in, with a garden.',
      picture: 'iso_home2',
      button: 'shop_card_btn_buy',
    }),
  },
  {
    key: 'M',
    name: 'card with a cross',
    show: card({
      panel: 'simple_popup_btn',
      speaker: { picture: 'character29_0' },
      title: 'The Fun House',
      text: 'Play it to receive a special reward!',
      button: 'popUpFunHouseCharacter_btn_build',
      cross: { x: 240, y: -180 },
    }),
  },
  { key: 'N', name: 'bars in segments', show: showDays },
  { key: 'X', name: 'countdowns', show: showTimes },
  { key: 'E', name: 'line to write in', show: showField },
  { key: 'O', name: 'shop with tabs', show: showShop },
  { key: 'P', name: 'shop in a plain row', show: showProducts },
  {
    key: 'Q',
    name: 'reward for care',
    show: rewards({ look: 'care', goods: { coins: 6, energy: 4 }, text: 'You took good care of your horse!' }),
  },
  {
    key: 'R',
    name: 'reward from a letter',
    show: rewards({ look: 'letter', goods: { coins: 100, diamonds: 10, energy: 5 }, text: 'Congratulations!' }),
  },
  {
    key: 'S',
    name: 'reward for the bushland',
    show: rewards({ look: 'bushland', goods: { coins: 1000 }, text: "You've cleared all of the bushlands!" }),
  },
  {
    key: 'T',
    name: 'arrival of a ship',
    show: rewards({ look: 'lakeDock', goods: { wood: 2, bricks: 1 }, text: 'A new arrival from Nemo Port' }),
  },
  {
    key: 'U',
    name: 'arrival of a plane',
    show: rewards({ look: 'airport', goods: { tiles: 2, cement: 1 }, text: 'A new arrival from Chicago Midway' }),
  },
  {
    key: 'V',
    name: 'reward for a challenge',
    show: rewards({ look: 'challenge', goods: { coins: 20, maps: 2 }, text: 'Find 30 hidden objects' }),
  },
];
