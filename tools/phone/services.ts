/** What the services behind the phone apps want to know. The page reads those that begin with VITE_ too. */
export type Keys = Readonly<Record<string, string | undefined>>;

type PhoneKind = 'android' | 'ios';

/** Plugins that need no key. */
const always = [
  '@capacitor/app',
  '@capacitor/app-launcher',
  '@capacitor/browser',
  '@capacitor/clipboard',
  '@capacitor/device',
  '@capacitor/filesystem',
  '@capacitor/local-notifications',
  '@capacitor/network',
  '@capacitor/share',
  '@capacitor/splash-screen',
  '@capacitor-community/keep-awake',
];

/** The plugins of the other services, and the settings without which each is left out: some end the app when their key is missing. */
const services: Record<PhoneKind, Record<string, readonly string[]>> = {
  android: {
    '@capacitor-community/admob': ['ANDROID_ADVERTS_ID', 'VITE_ANDROID_ADVERT_UNIT'],
    '@capgo/capacitor-social-login': ['VITE_SOCIAL_APP_ID', 'VITE_SOCIAL_CLIENT_TOKEN'],
    '@capacitor-firebase/analytics': ['ANDROID_ANALYTICS_FILE'],
  },
  ios: {
    '@capacitor-community/admob': ['IOS_ADVERTS_ID', 'VITE_IOS_ADVERT_UNIT'],
    '@capgo/capacitor-social-login': ['VITE_SOCIAL_APP_ID', 'VITE_SOCIAL_CLIENT_TOKEN'],
    '@capacitor-firebase/analytics': ['IOS_ANALYTICS_FILE'],
    '@capacitor-community/apple-sign-in': ['APPLE_TEAM'],
  },
};

export const pluginsFor = (kind: PhoneKind, keys: Keys): string[] => [
  ...always,
  ...Object.entries(services[kind]).flatMap(([plugin, needed]) => (needed.every((key) => keys[key]) ? [plugin] : [])),
];
