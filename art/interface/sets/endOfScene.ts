import { button } from '../buttons';
import { endOfSceneSheets, listRow, progressDisc, rewardsPanel } from '../cards';
import * as goods from '../goods';
import { tones } from '../paint';
import { alone, type Pictures, sized } from '../picture';
import * as signs from '../signs';

/** What a finished scene brings: score, progress, rewards, the list of the best. */
export const endOfScene: Pictures = {
  pop_up_end_scene_mobilna_btn_find_next_clue: sized(260, 76, (width, height) =>
    button({ width, height, text: 'Find next\nclue', price: { icon: goods.energy, amount: '30' } }),
  ),
  pop_up_end_scene_mobilna_continue_to_map: sized(230, 76, (width, height) => button({ width, height, text: 'Valley', icon: signs.house })),
  pop_up_end_scene_mobilna_icon_coins: alone(76, 76, goods.coins),
  pop_up_end_scene_mobilna_icon_diamonds: alone(76, 76, goods.ruby),
  pop_up_end_scene_mobilna_icon_energy: alone(76, 76, goods.energy),
  pop_up_end_scene_mobilna_icon_heart: alone(76, 76, goods.moodHeart),
  pop_up_end_scene_mobilna_icon_map: alone(76, 76, goods.map),
  pop_up_end_scene_mobilna_icon_stars: alone(76, 76, goods.star),
  pop_up_end_scene_mobilna_icon_bricks: alone(76, 76, goods.brick),
  pop_up_end_scene_mobilna_icon_wood: alone(76, 76, goods.wood),
  pop_up_end_scene_mobilna_icon_tiles: alone(76, 76, goods.tile),
  pop_up_end_scene_mobilna_icon_cement: alone(76, 76, goods.cement),
  pop_up_end_scene_mobilna_progress_star: alone(58, 56, goods.star),
  pop_up_end_scene_mobilna_progress_star_locked: alone(58, 56, goods.starEmpty),
  pop_up_end_scene_mobilna_large_star: alone(92, 88, goods.star),
  pop_up_end_scene_mobilna_surprise_star: alone(92, 88, goods.starEmpty),
  icon_gift: alone(46, 46, goods.gift),
  pop_up_end_scene_mobilna_bg: sized(1024, 576, endOfSceneSheets),
  end_of_scene_circle: sized(286, 286, (size) => progressDisc(size, 8)),
  rewards_panel: sized(286, 220, rewardsPanel),
  leaderboard_panel_record: sized(310, 67, (width, height) => listRow(width, height)),
  leaderboard_panel_your_record: sized(310, 67, (width, height) => listRow(width, height, { ...tones.leaf, base: tones.leaf.light })),
  leaderboard_panel_your_highscore: sized(310, 67, (width, height) => listRow(width, height, tones.leaf)),
  leaderboard_panel_your_first: sized(310, 67, (width, height) => listRow(width, height, tones.sun)),
};
