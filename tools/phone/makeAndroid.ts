import { cpSync, readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { appIcon, iconLayers, noticeIcon } from '../../art/appIcon';
import { png } from '../../art/kit/render';
import { appVersion } from '../../src/appVersion';
import { writeFile } from '../writeFile';
import { appId, appName } from './app';
import { edit } from './edit';
import type { Keys } from './services';
import { unpackTemplate } from './unpackTemplate';

const own = new URL('android/', import.meta.url);

/** Pixels for each unit of the sharpest phones; others get these pictures made smaller. */
const density = 4;

/** The Android that the app is made for, as the stores want it, and the first build tools that know it. */
const newestAndroid = 36;
const androidTools = '8.9.1';

/** The template's project with the game's own manifest, activity, styles and pictures. */
export async function makeAndroid(folder: string, keys: Keys): Promise<void> {
  unpackTemplate('android', folder, 'app/src');
  const source = join(folder, 'app/src');
  const resources = join(source, 'main/res');
  for (const part of ['test', 'androidTest', 'main/java', 'main/res/values']) rmSync(join(source, part), { recursive: true });
  for (const pictures of readdirSync(resources).filter((name) => /^(drawable|mipmap)/.test(name))) {
    rmSync(join(resources, pictures), { recursive: true });
  }
  cpSync(own, folder, { recursive: true });
  edit(
    join(folder, 'app/build.gradle'),
    [/namespace "[^"]+"/, 'namespace "com.orviaskeepsake"'],
    [/applicationId "[^"]+"/, `applicationId "${appId(keys)}"`],
    [/versionCode \d+/, `versionCode ${appVersion.code}`],
    [/versionName "[^"]+"/, `versionName "${appVersion.name}"`],
  );
  // The template is of an older year.
  edit(
    join(folder, 'variables.gradle'),
    [/compileSdkVersion = \d+/, `compileSdkVersion = ${newestAndroid}`],
    [/targetSdkVersion = \d+/, `targetSdkVersion = ${newestAndroid}`],
  );
  edit(join(folder, 'build.gradle'), [/gradle:8\.7\.2/, `gradle:${androidTools}`]);
  writeFile(
    join(resources, 'values/strings.xml'),
    `<?xml version="1.0" encoding="utf-8"?>
<resources>
    <string name="app_name">${appName.replace("'", "\\'")}</string>
    <string name="adverts_id">${keys['ANDROID_ADVERTS_ID'] ?? ''}</string>
</resources>
`,
  );
  const { ANDROID_ANALYTICS_FILE: analytics } = keys;
  if (analytics) cpSync(analytics, join(folder, 'app/google-services.json'));
  else rmSync(join(folder, 'app/google-services.json'), { force: true });

  const pictures = {
    'mipmap-xxxhdpi/ic_launcher': [appIcon(), 48],
    'mipmap-xxxhdpi/ic_launcher_background': [iconLayers.ground(), 108],
    'mipmap-xxxhdpi/ic_launcher_foreground': [iconLayers.subject(), 108],
    // The two that the notifications name.
    'drawable-xxxhdpi/ic_launcher': [appIcon(), 48],
    'drawable-xxxhdpi/icon_notification': [noticeIcon(), 24],
  } as const;
  for (const [path, [picture, size]] of Object.entries(pictures)) {
    writeFile(join(resources, `${path}.png`), await png(picture, (density * size) / picture.width));
  }
}
