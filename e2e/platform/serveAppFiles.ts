import type { BrowserContext } from 'playwright-core';

/** What the phone's web view does: it serves the files of the app's data folder, which browsers keep in a database. */
export const serveAppFiles = (context: BrowserContext) =>
  context.route('**/LIBRARY_NO_CLOUD/**', async (route) => {
    const path = decodeURI(new URL(route.request().url()).pathname);
    const content = await route
      .request()
      .frame()
      .evaluate(
        (path) =>
          new Promise<string | undefined>((resolve) => {
            const opening = indexedDB.open('Disc');
            opening.onsuccess = () => {
              const reading = opening.result.transaction('FileStorage').objectStore('FileStorage').get(path);
              reading.onsuccess = () => {
                opening.result.close();
                resolve(reading.result?.content);
              };
            };
          }),
        path,
      );
    await route.fulfill(content === undefined ? { status: 404 } : { body: Buffer.from(content, 'base64') });
  });
