import { appVersion } from './appVersion';

const env: Record<string, string | undefined> = import.meta.env;

/** Several values in one variable stand between commas. */
const list = (text = '') => text.split(',').filter(Boolean);

/** The game's address on the web, where its server is. The phone apps must be told, since their page lies on the phone. */
const home = env.VITE_GAME_URL?.replace(/\/$/, '') ?? '.';

/** What may differ from one installation to the next. The build takes them from the environment (VITE_...). */
export const settings = {
  appVersion,
  /** The game server; beside the page unless told otherwise. */
  api_url: env.VITE_API_URL ?? (home === '.' ? '' : home),
  /** Where players write to the makers. */
  feedback_url: env.VITE_FEEDBACK_URL ?? `${home}/feedback`,
  /** The help centre; its pages follow as "/help-center/categories/...". */
  help_url: env.VITE_HELP_URL ?? home,
  /** What the makers do with the players' data. */
  privacy_url: env.VITE_PRIVACY_URL ?? `${home}/privacy`,
  /** Where the makers show all their games. */
  makers_pages: {
    android: env.VITE_ANDROID_MAKERS_URL ?? 'market://dev?id=orviaskeepsake',
    ios: env.VITE_IOS_MAKERS_URL ?? 'itms-apps://itunes.apple.com/developer/orviaskeepsake',
    desktop: env.VITE_MAKERS_URL ?? `${home}/`,
  },
  /** What players share with their friends. */
  share_url: env.VITE_SHARE_URL ?? new URL(`${home}/`, globalThis.location?.href ?? 'http://localhost').href,
  /** The game's page on the social network. */
  social_page: env.VITE_SOCIAL_PAGE_URL,
  /** Where chapter and character archives are. */
  update_url: env.VITE_CONTENT_URL ?? `${home}/content`,
  /** Where players of an outdated app find the new one. */
  store_pages: {
    android: env.VITE_ANDROID_STORE_URL ?? 'market://details?id=orviaskeepsake',
    ios: env.VITE_IOS_STORE_URL ?? 'itms-apps://itunes.apple.com/app/orviaskeepsake',
    desktop: env.VITE_DESKTOP_STORE_URL ?? `${home}/`,
  },
  /** Where players find Thornvale, another game of the makers. */
  thornvale_pages: {
    android: env.VITE_THORNVALE_ANDROID_URL ?? 'market://details?id=thornvale',
    ios: env.VITE_THORNVALE_IOS_URL ?? 'itms-apps://itunes.apple.com/app/thornvale',
    desktop: env.VITE_THORNVALE_URL ?? `${home}/`,
  },
  /** The users of the game server whose valleys the game's own people have. */
  bot_friends: list(env.VITE_BOT_FRIENDS ?? '13813,13819,14237,14232'),
  /** Addresses, or parts of them, at which the game is shown inside the social network's page. */
  social_pages: list(env.VITE_SOCIAL_PAGES),
  /** Where the social network has its players' pictures, by their ids. */
  social_pictures_url: env.VITE_SOCIAL_PICTURES_URL,
  /** The places in the phone apps for which the advert service sells adverts. */
  advert_units: { android: env.VITE_ANDROID_ADVERT_UNIT, ios: env.VITE_IOS_ADVERT_UNIT },
  /** The phone apps as the social network knows them. */
  social_app: env.VITE_SOCIAL_APP_ID
    ? {
        id: env.VITE_SOCIAL_APP_ID,
        clientToken: env.VITE_SOCIAL_CLIENT_TOKEN ?? '',
        graph: env.VITE_SOCIAL_GRAPH_URL ?? 'https://graph.facebook.com',
      }
    : undefined,
  /** A text file beside the page from which a desktop takes its device id, where something keeps one for it. */
  device_id_file: env.VITE_DEVICE_ID_FILE,
  /** Desktop devices whose script errors are not reported. */
  developer_devices: list(env.VITE_DEVELOPER_DEVICES),
};
