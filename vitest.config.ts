import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['{src,server,tools,art,sound}/**/*.test.ts'], environment: 'node' },
});
