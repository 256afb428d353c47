// npm run phone: from a fresh clone to the projects of the phone apps.
import { installDependencies, run } from './prepare.mjs';

installDependencies();
run('--import', 'tsx', 'tools/buildAssets.ts');
run('node_modules/vite/bin/vite.js', 'build', '--mode', 'phone', '--outDir', 'phone/www', '--logLevel', 'warn');
run('--import', 'tsx', 'tools/phone/main.ts');
