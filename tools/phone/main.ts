import { cpSync } from 'node:fs';
import { loadEnv } from 'vite';
import { makeProjects } from './makeProjects';
import { shippedFiles } from './shippedFiles';

// The last step of `npm run phone`: the built page gets its files, and the projects get the page.

const folder = 'phone';

const keys = loadEnv('phone', '.', '');
if (!keys['VITE_GAME_URL']) {
  console.warn('The apps will find no game server: VITE_GAME_URL, in the environment or in .env.phone, tells where it is.');
}
for (const path of shippedFiles()) cpSync(`built/${path}`, `${folder}/www/${path}`);
await makeProjects(folder, keys);
console.log('The apps are ready: open phone/android in Android Studio, phone/ios/App/App.xcodeproj in Xcode.');
