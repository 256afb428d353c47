import type { BuildingFields } from '../types';

export function buildingDefaults(): BuildingFields {
  return {
    buildings: [],
    tiles: [],
    build_index: 0,
    buildings_in_construction: [],
    building_id_in_construction: -1,
    drag_text: 'You can move the building at any place.',
    drop_text: 'You can build here by pressing on the green button.',
    overlaped_text: "You can't build here.",

    home_building_id_in_construction: -1,
    special_building_id_in_construction: -1,
    special_building_more_level_id_in_construction: -1,

    home_gift_timer_seconds: 0,
    daily_home_gift_value: 0,
    daily_home_gift_received: false,
    ranch_gift_timer_seconds: 0,
    daily_ranch_gift_value: 0,
    daily_ranch_gift_received: false,
    daily_gift_time: 86400,
  };
}
