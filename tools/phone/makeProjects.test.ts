/*
 * Makes both projects twice in the same folder, first with a key for each service and then with
 * none, and searches the text and paths of all files for traces of the keys. It runs the real
 * template and Capacitor's sync; only the drawing of icons is replaced. The splash pictures must
 * have been built before, as they are copied from "built".
 */
import { cpSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { writeFile } from '../writeFile';
import { makeProjects } from './makeProjects';

/** Drawing the real ones takes longer than all the rest. */
vi.mock('../../art/appIcon', () => {
  // The width has to be a real number, because makeAndroid divides by it to get the scale.
  const blank = () => ({ width: 512, height: 512, body: '' });
  return { appIcon: blank, noticeIcon: blank, iconLayers: { ground: blank, subject: blank } };
});

/** Inside of the project, where the plugins are found. */
const folder = 'node_modules/.phone-test';
const read = (path: string) => readFileSync(join(folder, path), 'utf8');

/** All that stands in the projects. */
const everything = () =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => statSync(join(folder, path)).isFile())
    .map((path) => `${path}\n${read(path)}`)
    .join('\n');

afterAll(() => rmSync(folder, { recursive: true, force: true }));

test('the projects have the plugins and entries of those services whose keys are there, and nothing is left of others', async () => {
  // A run that broke off may have left its projects here.
  rmSync(folder, { recursive: true, force: true });
  writeFile(`${folder}/www/index.html`, '<html></html>');
  for (const picture of ['bg.jpg', 'logo.png']) {
    cpSync(`built/assets/boot/splash/${picture}`, `${folder}/www/assets/boot/splash/${picture}`);
  }
  // Stands in for the analytics files of both systems; its text shows later whether it was copied.
  writeFileSync(`${folder}/analytics`, 'account-5');
  await makeProjects(folder, {
    ...{ ANDROID_ADVERTS_ID: 'adverts-1', VITE_ANDROID_ADVERT_UNIT: 'unit', ANDROID_ANALYTICS_FILE: `${folder}/analytics` },
    ...{ IOS_ADVERTS_ID: 'adverts-2', VITE_IOS_ADVERT_UNIT: 'unit', IOS_ANALYTICS_FILE: `${folder}/analytics` },
    ...{ VITE_SOCIAL_APP_ID: 'social-3', VITE_SOCIAL_CLIENT_TOKEN: 'token-4', APP_ID: 'org.example.game', APPLE_TEAM: 'TEAM6' },
  });
  // It lies in the searched folder itself, so "account-5" would be found even if neither project
  // had it.
  rmSync(`${folder}/analytics`);
  const android = read('android/app/capacitor.build.gradle');
  const iPhone = read('ios/App/CapApp-SPM/Package.swift');
  for (const plugin of [/admob/, /social-login/, /firebase/])
    expect([android, iPhone]).toEqual([expect.stringMatching(plugin), expect.stringMatching(plugin)]);
  // Android has no such plugin in its list.
  expect(iPhone).toMatch(/apple-sign-in/);
  // "fbsocial-3" is the address scheme made of "fb" and the key, and "NSUserTracking" comes with
  // the adverts on iOS.
  const keys = ['adverts-1', 'adverts-2', 'fbsocial-3', 'token-4', 'account-5', 'org.example.game', 'TEAM6', 'NSUserTracking'];
  const full = everything();
  expect(keys.filter((key) => !full.includes(key))).toEqual([]);

  // The folder isn't emptied in between: whatever the first run added must be gone by the work of
  // makeProjects alone.
  await makeProjects(folder, {});
  const bare = everything();
  expect([...keys, 'admob', 'social-login', 'firebase', 'apple-sign-in', 'entitlements'].filter((key) => bare.includes(key))).toEqual([]);
  expect(read('android/app/src/main/assets/public/index.html')).toBe('<html></html>');
  expect(read('ios/App/App/public/index.html')).toBe('<html></html>');
});
