/*
 * Builds the Xcode project out of Capacitor's template. The template is unpacked first and the
 * game's own files are laid over it; then the property lists are written and the project file is
 * changed in place, several times over, so each step reads what the one before has written.
 * Entries for sign-in, analytics, adverts and social login depend on the keys. The icon and the
 * splash picture come last.
 */
import { cpSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { appIcon } from '../../art/appIcon';
import { png } from '../../art/kit/render';
import { appVersion } from '../../src/appVersion';
import { oldestBrowsers } from '../oldBrowsers/checkBrowsers';
import { writeFile } from '../writeFile';
import { appId, appName } from './app';
import { edit } from './edit';
import { propertyList } from './propertyList';
import { type Keys, pluginsFor } from './services';
import { unpackTemplate } from './unpackTemplate';

const own = new URL('ios/', import.meta.url);
const landscape = ['UIInterfaceOrientationLandscapeLeft', 'UIInterfaceOrientationLandscapeRight'];

/** The template's project with the game's own entries, view and pictures. */
export async function makeIos(folder: string, keys: Keys, splash: { background: string; logo: string }): Promise<void> {
  unpackTemplate('ios-spm', folder, 'App/App');
  // Must follow the unpacking: a file of the same name replaces the template's. The edits below
  // then work on the outcome.
  cpSync(own, folder, { recursive: true });
  const app = join(folder, 'App/App');
  const project = join(folder, 'App/App.xcodeproj/project.pbxproj');
  writeFile(join(app, 'Info.plist'), propertyList(entries(keys)));
  writeFile(join(app, 'PrivacyInfo.xcprivacy'), propertyList(privacy));
  // A file that merely lies in the folder doesn't get into the app; the project has to list it.
  addResource(project, 'PrivacyInfo.xcprivacy', 'A');
  edit(join(app, 'Base.lproj/Main.storyboard'), [
    /customClass="CAPBridgeViewController" customModule="Capacitor"/,
    'customClass="GameViewController" customModule="App" customModuleProvider="target"',
  ]);
  // These settings stand once for each build configuration, so the patterns need their `g`:
  // without it only the first would change.
  edit(
    project,
    [/PRODUCT_BUNDLE_IDENTIFIER = [^;]+/g, `PRODUCT_BUNDLE_IDENTIFIER = ${appId(keys)}`],
    [/MARKETING_VERSION = [^;]+/g, `MARKETING_VERSION = ${appVersion.name}`],
    [/CURRENT_PROJECT_VERSION = [^;]+/g, `CURRENT_PROJECT_VERSION = ${appVersion.code}`],
    // A system and its Safari have the same number.
    [/IPHONEOS_DEPLOYMENT_TARGET = [^;]+/g, `IPHONEOS_DEPLOYMENT_TARGET = ${oldestBrowsers.safari}`],
  );
  const { APPLE_TEAM: team, IOS_ANALYTICS_FILE: analytics } = keys;
  // The same key decides in pluginsFor whether the plugin for signing in with Apple is there, so
  // entitlement and plugin come and go together.
  if (team) {
    // Whoever signs the app may let its players sign in with Apple.
    writeFile(join(app, 'App.entitlements'), propertyList({ 'com.apple.developer.applesignin': ['Default'] }));
    // The path counts from the folder that holds App.xcodeproj, hence one "App" less than in the
    // path written above.
    const signing = `DEVELOPMENT_TEAM = ${team}; CODE_SIGN_ENTITLEMENTS = App/App.entitlements;`;
    // `$&` puts the matched setting back, and the signing follows it in each configuration that
    // has an Info.plist.
    edit(project, [/INFOPLIST_FILE = [^;]+;/g, `$& ${signing}`]);
  }
  if (analytics) {
    // The key holds the path of a file, not its content. In the app it needs this very name, by
    // which Firebase looks for it.
    cpSync(analytics, join(app, 'GoogleService-Info.plist'));
    addResource(project, 'GoogleService-Info.plist', 'B');
  }

  const pictures = join(app, 'Assets.xcassets');
  // The App Store refuses icons with an alpha channel, even one that is opaque throughout.
  const icon = await sharp(await png(appIcon(), 2))
    .removeAlpha()
    .toBuffer();
  writeFile(join(pictures, 'AppIcon.appiconset/AppIcon-512@2x.png'), icon);
  // The template's pictures go first, since the new Contents.json names a single one. Without
  // `force` this throws if the template has no such folder.
  rmSync(join(pictures, 'Splash.imageset'), { recursive: true });
  writeFile(join(pictures, 'Splash.imageset/splash.png'), await drawSplash(splash));
  const images = [{ idiom: 'universal', filename: 'splash.png' }];
  writeFile(join(pictures, 'Splash.imageset/Contents.json'), JSON.stringify({ images, info: { version: 1, author: 'xcode' } }));
}

/** What the page shows first too, at the same place. */
async function drawSplash({ background, logo }: { background: string; logo: string }): Promise<Buffer> {
  // Windows can't remove a file that sharp has opened by itself.
  const painting = sharp(readFileSync(background));
  const { width, height } = await painting.metadata();
  // The result with its `info` is needed for the width, which follows from the height by the
  // logo's proportions.
  const name = await sharp(readFileSync(logo))
    .resize({ height: Math.round(height * 0.5156) })
    .toBuffer({ resolveWithObject: true });
  // The logo is centred across, and its middle lies at 45.78% of the height. On a background of
  // 2000 by 1000 a logo of 800 by 516 gets left 600 and top 457.8 - 258 = 199.8, so 200. sharp
  // takes whole pixels only.
  const [left, top] = [(width - name.info.width) / 2, height * 0.4578 - name.info.height / 2].map(Math.round);
  return painting
    .composite([{ input: name.data, left, top }])
    .png()
    .toBuffer();
}

/** Makes a file part of the app, as the template does with its own. */
function addResource(project: string, name: string, letter: string): void {
  const lines = readFileSync(project, 'utf8').split('\n');
  // Ids in the project must be unique. The first six characters of the template's become the
  // letter, as in AAAAAA, and the other 18 stay, so the copies still refer to each other. Each
  // added file needs a letter of its own, from A to F as ids are hexadecimal.
  const copy = (line: string) => line.replaceAll('config.xml', name).replaceAll(/2FAD97(\w{18})/g, `${letter.repeat(6)}$1`);
  // Copies no longer contain "config.xml", so a second call copies the template's lines again but
  // not those of the first.
  writeFile(project, lines.flatMap((line) => (line.includes('/* config.xml') ? [line, copy(line)] : [line])).join('\n'));
}

/**
 * What Info.plist says. Values like `$(MARKETING_VERSION)` are filled in by Xcode from the
 * settings that makeIos edits. The last two groups hang on their plugins: without the plugin
 * `false` is spread, which adds nothing.
 */
function entries(keys: Keys) {
  const plugins = pluginsFor('ios', keys);
  const { IOS_ADVERTS_ID: adverts = '', VITE_SOCIAL_APP_ID: social = '', VITE_SOCIAL_CLIENT_TOKEN: token = '' } = keys;
  return {
    CFBundleDevelopmentRegion: 'en',
    CFBundleDisplayName: appName,
    CFBundleExecutable: '$(EXECUTABLE_NAME)',
    CFBundleIdentifier: '$(PRODUCT_BUNDLE_IDENTIFIER)',
    CFBundleInfoDictionaryVersion: '6.0',
    CFBundleName: '$(PRODUCT_NAME)',
    CFBundlePackageType: 'APPL',
    CFBundleShortVersionString: '$(MARKETING_VERSION)',
    CFBundleVersion: '$(CURRENT_PROJECT_VERSION)',
    CAPACITOR_DEBUG: '$(CAPACITOR_DEBUG)',
    // Frames come as fast as the screen takes them.
    CADisableMinimumFrameDurationOnPhone: true,
    ITSAppUsesNonExemptEncryption: false,
    LSApplicationCategoryType: 'public.app-category.adventure-games',
    LSRequiresIPhoneOS: true,
    UILaunchStoryboardName: 'LaunchScreen',
    UIMainStoryboardFile: 'Main',
    UIRequiresFullScreen: true,
    UIStatusBarHidden: true,
    UISupportedInterfaceOrientations: landscape,
    'UISupportedInterfaceOrientations~ipad': landscape,
    UIViewControllerBasedStatusBarAppearance: true,
    ...(plugins.includes('@capacitor-community/admob') && {
      GADApplicationIdentifier: adverts,
      NSUserTrackingUsageDescription: 'So the adverts that earn you rewards can be ones you may like.',
      SKAdNetworkItems: [{ SKAdNetworkIdentifier: 'cstr6suwn9.skadnetwork' }],
    }),
    ...(plugins.includes('@capgo/capacitor-social-login') && {
      CFBundleURLTypes: [{ CFBundleURLSchemes: [`fb${social}`] }],
      FacebookAppID: social,
      FacebookClientToken: token,
      FacebookDisplayName: appName,
      LSApplicationQueriesSchemes: ['fbapi', 'fbauth2'],
    }),
  };
}

/** The store wants to know why the app looks at the dates of files: they are its own downloads. */
const privacy = {
  NSPrivacyAccessedAPITypes: [
    { NSPrivacyAccessedAPIType: 'NSPrivacyAccessedAPICategoryFileTimestamp', NSPrivacyAccessedAPITypeReasons: ['C617.1'] },
  ],
};
