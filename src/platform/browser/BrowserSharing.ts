/*
 * Hands content to the browser's own share dialog, after turning a picture's address into a file.
 */
import type { SharedContent, Sharing } from '../AppShell';
import { fingerLifted } from './fingerLifted';

export class BrowserSharing implements Sharing {
  async share({ subject, link, picture }: SharedContent): Promise<string> {
    const files = picture ? [await pictureFile(picture)] : undefined;
    // The wait comes after the picture has been fetched, since a slow fetch can outlast the
    // gesture that browsers demand for sharing.
    await fingerLifted();
    await navigator.share({ title: subject, url: link, files });
    return ''; // browsers never tell which app was chosen
  }

  async shareToSocialNetwork(picture: string): Promise<void> {
    await this.share({ picture });
  }
}

async function pictureFile(address: string): Promise<File> {
  const picture = await (await fetch(address)).blob();
  return new File([picture], 'picture.png', { type: picture.type });
}
