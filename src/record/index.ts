// A new record comes from defaults/. Each start then takes it, new or saved, through tables/ (fields and texts of this version),
// reconcile/ (the shipped tables, with what of them is the player's own) and migrations/ (what older versions left).

export { completeRecord } from './completeRecord';
export { defaultRecord } from './defaults/defaultRecord';
export { now, today } from './now';
export type { BootTables } from './reconcile/BootTables';
export { followVersion } from './reconcile/followVersion';
export { SaveGameManager, type SavingFields } from './SaveGameManager';
export type { PageStorage } from './Storage';
export { goOnFrom, includes, overlook, type SaveHistory } from './saveHistory';
export { startRecord } from './startRecord';
export type { Conversations } from './tables/conversations';
export { selectFirstScene } from './tables/startArea';
export { trialStart } from './trialStart';
export * from './types';
