export { defaultRecord } from './defaults/defaultRecord';
export { now } from './now';
export * from './types';
