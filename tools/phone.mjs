// npm run phone: from a fresh clone to the projects of the phone apps.
import { installDependencies, run } from './prepare.mjs';

installDependencies();
run('npx', 'tsx', 'tools/buildAssets.ts');
run('npx', 'vite', 'build', '--mode', 'phone', '--outDir', 'phone/www', '--logLevel', 'warn');
run('npx', 'tsx', 'tools/phone/main.ts');
