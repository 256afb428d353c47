import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** Scene selection without the chapters' own pictures. */
export const sceneSelect: readonly AssetEntry[] = folder('game', 'assets/sceneSelectMobilna', {
  images: [
    'popup_to_be_continued',
    ['scene_select_mobilna_btn_chapter_locked', 'btn_chapter_locked'],
    ['scene_select_mobilna_frame', 'level_frame'],
    ['scene_select_mobilna_circle', 'level_circle'],
    ['scene_select_mobilna_frame2', 'level_frame2'],
    ['scene_select_mobilna_frame3', 'level_frame3'],
    ['scene_select_mobilna_star_empty', 'star_empty'],
    ['scene_select_mobilna_star_full', 'star_full'],
    ['scene_select_mobilna_above_chapter_select', 'above_chapter_select'],
    'icon_peperutka',
    ['thumb_completed', 'completed'],
    'thumb_locked',
  ],
  atlases: [['scene_select_play_lens', 'play lens']],
});
