import type { Keys } from './services';

export const appName = "Orvia's Keepsake";

/** The name by which the stores know the app. */
export const appId = ({ APP_ID }: Keys): string => APP_ID || 'com.orviaskeepsake.game';
