import { Directory, Filesystem } from '@capacitor/filesystem';
import { Share } from '@capacitor/share';
import type { SharedContent, Sharing } from '../AppShell';

export class PhoneSharing implements Sharing {
  async share({ subject, link, picture }: SharedContent): Promise<string> {
    const files = picture ? [await fileOf(picture)] : undefined;
    const { activityType = '' } = await Share.share({ title: subject, url: link, files });
    return activityType;
  }

  /** The network's app stands in the system's sheet, with all others that take pictures. */
  async shareToSocialNetwork(picture: string): Promise<void> {
    await this.share({ picture });
  }
}

/** Other apps take files, so the picture of a data address becomes one. */
async function fileOf(picture: string): Promise<string> {
  const ending = /^data:image\/(\w+)/.exec(picture)?.[1] ?? 'png';
  const { uri } = await Filesystem.writeFile({ path: `shared.${ending}`, data: picture, directory: Directory.Cache });
  return uri;
}
