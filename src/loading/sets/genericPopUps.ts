import type { AssetEntry } from '../../engine/AssetEntry';
import { folder } from './folder';

/** The parts from which buttons are put together. */
export const genericButtons: readonly AssetEntry[] = folder('game', 'assets/popUpGeneric/button_elements', {
  images: ['generic_btn_background', 'generic_btn_background_central_glow'],
});

/** Those of panels and headlines. */
export const genericPopUps: readonly AssetEntry[] = [
  ...folder('game', 'assets/popUpGeneric/panel_elements', {
    images: [
      'generic_headline_background',
      'generic_headline_background_stripe',
      'generic_headline_background_stripe_center_glow',
      'generic_headline_tail',
      'generic_rays',
      'generic_rays_inner_oreo',
      'generic_rays_outer_oreo',
      'border_corner_bottom',
      'border_corner_top',
      'border_side',
      'border_top',
      'panel_stroke',
      'panel_curve_left',
      'panel_shadow',
      'generic_panel_border_glow',
    ],
  }),
  ...folder('game', 'assets/popUpGeneric/decor', { images: ['flower_top_left', 'flower_bottom_left', 'vines', 'close_button_padding'] }),
  ...folder('game', 'assets/popUpGeneric/cameo', { images: ['cameo_mask', ['memory_room_cameo', 'memory_room_cameo.jpg']] }),
  ...folder('game', 'assets/popUpGeneric/regaliae', { images: ['memory_room_regalia'] }),
];
