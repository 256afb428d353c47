export { defaultRecord } from './defaults/defaultRecord';
export { now } from './now';
export { SaveGameManager, type SaveResult, type SavingFields } from './SaveGameManager';
export { type PageStorage, Storage, type StoragePlace } from './Storage';
export * from './types';
