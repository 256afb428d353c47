/*
 * Presents buildings from the shop as works whose remaining seconds are read from and written to
 * the building's own record, so that nothing has to be copied back.
 */
import type { GlobalRecord, PlacedBuildingRecord } from '../record';
import { rowOf } from './catalogue';
import { finishBuilding, noticeOf, placedBuildings } from './placed';
import type { Work } from './Works';

/** The construction of a building from the shop. */
export const workOf = (global: GlobalRecord, building: PlacedBuildingRecord): Work => ({
  id: noticeOf(global, building),
  name: rowOf(global, building)?.name ?? '',
  deed: 'construction',
  get timeLeft() {
    return building.buildingTime;
  },
  set timeLeft(seconds) {
    building.buildingTime = seconds;
  },
  finish: () => finishBuilding(global, building),
});

/**
 * Each call makes new objects, so compare works by their `id` and not by identity.
 */
export const buildingWorks = (global: GlobalRecord): Work[] =>
  placedBuildings(global)
    .filter(({ status }) => status === 'in_construction')
    .map((building) => workOf(global, building));
