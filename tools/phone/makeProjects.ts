import { execFileSync } from 'node:child_process';
import { cpSync } from 'node:fs';
import { resolve } from 'node:path';
import type { CapacitorConfig } from '@capacitor/cli';
import { oldestBrowsers } from '../oldBrowsers/checkBrowsers';
import { writeFile } from '../writeFile';
import { appId, appName } from './app';
import { makeAndroid } from './makeAndroid';
import { makeIos } from './makeIos';
import { type Keys, pluginsFor } from './services';

/** Makes both projects in a folder whose "www" holds the page and its files, and hands these over to them. */
export async function makeProjects(folder: string, keys: Keys): Promise<void> {
  const settings: CapacitorConfig = {
    appId: appId(keys),
    appName,
    webDir: 'www',
    backgroundColor: '#000000',
    android: {
      includePlugins: pluginsFor('android', keys),
      adjustMarginsForEdgeToEdge: 'force', // no button lies under a notch
      minWebViewVersion: Number(oldestBrowsers.chrome),
    },
    server: { errorPath: 'outdated.html' },
    ios: { includePlugins: pluginsFor('ios', keys), scrollEnabled: false },
    plugins: {
      // The game takes the picture away itself; this is for the day on which it can't.
      SplashScreen: { launchShowDuration: 5000, launchFadeOutDuration: 300, showSpinner: false },
      SocialLogin: { providers: { facebook: true, google: false, apple: false, twitter: false } },
    },
  };
  writeFile(`${folder}/package.json`, JSON.stringify({ name: 'orvias-keepsake-phone', private: true }));
  writeFile(`${folder}/capacitor.config.json`, JSON.stringify(settings, null, 2));
  cpSync(new URL('outdated.html', import.meta.url), `${folder}/www/outdated.html`);
  const boot = `${folder}/www/assets/boot/splash`;
  await Promise.all([
    makeAndroid(`${folder}/android`, keys),
    makeIos(`${folder}/ios`, keys, { background: `${boot}/bg.jpg`, logo: `${boot}/logo.png` }),
  ]);
  execFileSync(process.execPath, [resolve('node_modules/@capacitor/cli/bin/capacitor'), 'sync'], {
    cwd: folder,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}
