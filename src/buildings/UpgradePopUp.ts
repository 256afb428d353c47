/*
 * Shows one pop-up for the next upgrade of a building and starts that upgrade from it. The
 * constructor takes a single plan and draws the building, the needs and the reward from it, then
 * either a start button or the list of what is missing with a way to the level selection. Starting
 * closes the pop-up, pays the materials, announces the construction to `game.works` and then
 * reports it to the challenge manager. The plan isn't read again while the pop-up is open, so its
 * figures are those of the moment it opened.
 */
import type { Container } from 'pixi.js';
import { Group } from '../engine/Group';
import { Label } from '../engine/Label';
import { Picture } from '../engine/Picture';
import { design } from '../engine/positions';
import type { Game } from '../Game';
import { go } from '../loading/go';
import type { UpgradeName } from '../record';
import { getIsoBuildingVersion } from '../record/specialBuildings';
import { isLandmark, landmarkNumbers, siteOf } from '../record/UpgradeSite';
import { materialPrice, type Need, type UpgradePlan, upgradePlan } from '../record/upgradePlan';
import { addButton } from '../ui/addButton';
import { addScenery } from '../ui/addScenery';
import { Color } from '../ui/enums';
import { GenericButton } from '../ui/generic/GenericButton';
import { PopUpLayer } from '../ui/popUps/PopUpLayer';
import { springOpen } from '../ui/popUps/springOpen';
import { resizePicture } from '../ui/resizePic';
import { constructionText } from '../ui/timeTexts';
import { offerStep, stepDone } from '../ui/walkthrough/steps';

/**
 * Spread first into the options of a label, so that a later `fill` or `anchor` replaces these.
 */
const brown = { fill: Color.ORVIA_BROWN, anchor: 0.5 };
/**
 * Needs at least one letter: `word[0]` of an empty word is undefined and would throw.
 */
const capital = (word: string): string => word[0].toUpperCase() + word.slice(1);
const isMet = ({ have, need }: Need): boolean => have >= need;

/** What the next upgrade of a special building needs and gives; from here it is started. */
export class UpgradePopUp extends PopUpLayer {
  /**
   * Must be set before the `show` methods run, since they and `start` all read it.
   */
  private readonly plan: UpgradePlan;

  constructor(
    game: Game,
    private readonly building: UpgradeName,
  ) {
    super(game);
    this.plan = upgradePlan(game.config, building);
    // Who looks at it of her own accord may be reminded of it again.
    if (building === 'home') for (const hint of game.config.global.hookArray) if (hint.popUp === 'homeBuilding') hint.canceled = 0;
    const { game_width, game_height, sounds } = game;
    sounds.play('show_popup_audio');
    addScenery(game, 'mapSB_bg', this);
    // Apart from the scenery, so that `springOpen` gets only the panel and the background isn't
    // part of what it opens.
    const sheet = new Group({ parent: this });
    // Its children have the places of the design.
    const panel = new Group({ x: (game_width - design.width) / 2, y: (game_height - design.height) / 2, parent: sheet });
    new Picture('pop_up_special_building_bg', { x: 512, y: 288, anchor: 0.5, parent: panel });
    this.showBuilding(panel);
    this.showNeeds(panel);
    this.showReward(panel);
    // A plan without needs also gets the start button, because `every` is true for an empty list.
    if (this.plan.needs.every(isMet)) this.offerStart(panel);
    else this.showWay(panel);
    addButton(game, 'btn_cancel', { x: 954, y: 66.5, parent: panel, onPress: () => this.destroy() });
    springOpen(game, sheet);
  }

  /**
   * A landmark has only its completed look to show. The others show the look of the level to come
   * in large, with the present one smaller below it and an arrow between them.
   */
  private showBuilding(parent: Container): void {
    const { building, plan } = this;
    if (isLandmark(building)) {
      const done = `special_building_${landmarkNumbers[building]}_completed`;
      resizePicture(new Picture(done, { x: 225, y: 230, anchor: 0.5, parent }), 272, 272);
      return;
    }
    resizePicture(new Picture(`iso_${building}${plan.level}`, { x: 262, y: 202, anchor: 0.5, parent }), 212, 190);
    const now = getIsoBuildingVersion(this.game.config.global, building);
    resizePicture(new Picture(now, { x: 152, y: 300, anchor: 0.5, parent }), 112, 112);
    new Picture('upgrade_arrow', { x: 133, y: 204, anchor: 0.5, parent });
  }

  private showNeeds(parent: Container): void {
    const { name, level, needs, seconds } = this.plan;
    const heading = isLandmark(this.building) ? 'Restoration requirements' : `Requirements for upgrade to Level ${level}`;
    new Label(name, { ...brown, x: 675, y: 134, size: 36, fill: Color.ORVIA_BLACK, parent });
    new Label(heading, { ...brown, x: 675, y: 174, size: 28, parent }).fitInto(500);
    // Columns stand 100 apart from 475 on: the third need has index 2 and stands at 475 + 200 =
    // 675, right under the heading.
    for (const [at, need] of needs.entries()) {
      const column = new Group({ x: 475 + 100 * at, y: 275, parent });
      new Picture(`pop_up_end_scene_mobilna_icon_${need.name}`, { scale: 0.8, anchor: 0.5, parent: column });
      new Label(capital(need.name), { ...brown, y: 60, size: 20, parent: column });
      const fill = isMet(need) ? Color.ORVIA_BROWN : Color.ORVIA_PURPLE;
      new Label(`${need.have}/${need.need}`, { ...brown, y: 94, size: 24, fill, parent: column }).fitInto(86);
      if (isMet(need)) new Picture('pop_up_special_icon_collected', { x: 30, y: -32, anchor: 0.5, parent: column });
    }
    // An upgrade that takes no time gets no line about it.
    if (seconds > 0) new Label(`Building Time: ${constructionText(seconds)}`, { ...brown, x: 675, y: 408, size: 20, parent });
  }

  private showReward(parent: Container): void {
    // With the anchor at 1, `x` is the right end of a text. A longer number grows to the left and
    // keeps its distance from the butterfly.
    const left = { ...brown, anchor: { x: 1, y: 0.5 }, parent };
    new Label('Reward', { ...left, x: 363, y: 334, size: 20 });
    new Label(`+${this.plan.butterflies}`, { ...left, x: 309, y: 369, size: 30 });
    new Picture('pop_up_special_icon_butterfly', { x: 339, y: 366.5, anchor: 0.5, parent });
  }

  private offerStart(parent: Container): void {
    const { game, plan } = this;
    const start = addButton(game, 'pop_up_special_start_construction', { x: 675, y: 462, parent, onPress: () => this.start() });
    // `plan.level` is the level to be reached, so this lets through only the home on its way to
    // level 2.
    if (this.building !== 'home' || plan.level !== 2) return;
    // The first of all upgrades is shown to the player.
    start.play('btn_start_construction_animated', { rate: 20, loop: true });
    // A child of the button, half its width to the left of its origin, so the hint points at the
    // button's side and not at its middle.
    const edge = new Group({ x: -start.width / 2, parent: start });
    offerStep(game, 'first_home_start_construction', edge, { angle: 'left', hideTextBg: true, only: start, lit: parent });
  }

  /** Stars and materials are won in the scenes. */
  private showWay(parent: Container): void {
    const { game } = this;
    // One piece loses its final s: 1 of "stars" gives "1 star", 3 give "3 stars".
    const count = (amount: number, name: string) => `${amount} ${amount === 1 ? name.replace(/s$/, '') : name}`;
    const missing = this.plan.needs.filter((need) => !isMet(need)).map(({ name, have, need }) => count(need - have, name));
    // Only the last comma becomes "and": "2 stars, 1 nail, 3 planks" ends as "2 stars, 1 nail and
    // 3 planks". A single item has no comma and stays as it is.
    const words = `You still need ${missing.join(', ').replace(/, ([^,]*)$/, ' and $1')}.`;
    new Label(words, { ...brown, x: 675, y: 438, size: 20, fill: Color.ORVIA_PURPLE, parent }).fitInto(455);
    new GenericButton(game, {
      text: 'Win them in the scenes',
      x: 675,
      y: 482,
      width: 290,
      parent,
      onPress: () => go(game, 'level_select'),
    });
  }

  private start(): void {
    const { building, game, plan } = this;
    const site = siteOf(game.config.global, building);
    stepDone(game, 'first_home_start_construction');
    this.destroy();
    // The start of the site goes along with the payment. If `pay` returns false, nothing is
    // announced and no challenge counts it, though the pop-up is already closed.
    if (!game.purse.pay(materialPrice(plan.needs), () => site.start())) return;
    // Has to come after `site.start()`, which sets the time left: `announce` reads it to choose
    // between scheduling a notification and, at 0, ending the construction at once.
    game.works.announce(site);
    game.challengeManager.did({ special_building_built: building });
  }
}
