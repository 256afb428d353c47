/*
 * Supplies the building fields of a new record: empty lists, construction ids at -1 and gifts not
 * yet received. Being a function, it gives each record arrays of its own.
 */
import type { BuildingFields } from '../types';

export const buildingDefaults = () =>
  ({
    buildings: [],
    tiles: [],
    build_index: 0,
    buildings_in_construction: [],
    building_id_in_construction: -1,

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
  }) satisfies Partial<BuildingFields>;
