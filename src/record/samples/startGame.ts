/*
 * Binds startRecord to the shipped tables and to a fixed draw of 0.5, so that tests and samples
 * start alike each time.
 */
import buildings from '../../../content/boot/buildings.json';
import extraBuildings from '../../../content/boot/extraBuildings.json';
import horses from '../../../content/boot/horses.json';
import messages from '../../../content/boot/messages.json';
import petShop from '../../../content/boot/pet_shop.json';
import upgrades from '../../../content/boot/special_buildings_upgrades.json';
import specialBuildings from '../../../content/boot/specialBuildings.json';
import type { BootTables } from '../reconcile/BootTables';
import { type StartedGame, startRecord } from '../startRecord';
import type { PlayerRecord } from '../types';

/**
 * All starts share this object; reconcileBootTables copies it before merging. The cast skips the
 * type check, so the keys must match BootTables by hand.
 */
export const shippedTables = { buildings, extraBuildings, horses, messages, petShop, specialBuildings, upgrades } as unknown as BootTables;

/** Starts the game with a record. What is drawn comes out in the middle. */
export const startGame = (config: PlayerRecord): StartedGame => startRecord(config, shippedTables, () => 0.5);
