import type { DownloadQueueItem } from '../../record';
import { LoadingFrame } from '../LoadingFrame';
import { DownloadScreen } from './DownloadScreen';

const packageOf = ({ fileName }: DownloadQueueItem) => fileName.replace(/\.zip$/, '');

/** Desktops install nothing: they learn what is in a package, and fetch its files when a screen needs them. */
export class PackageLoadingFull extends DownloadScreen {
  override preload(): void {
    this.frame = new LoadingFrame(this.game, { text: 'Loading packages. Please wait...', curtain: this.game.fromMemoryRoom });
  }

  protected fileOf = (item: DownloadQueueItem) => `${packageOf(item)}.package`;

  protected async fetch(item: DownloadQueueItem): Promise<void> {
    this.frame.say(`Loading ${this.fileOf(item)}. Please wait...`);
    const waiting = this.frame.creep({ every: 300, by: [1, 5], until: 290 });
    try {
      await this.game.packages?.open(packageOf(item));
    } finally {
      waiting.stop();
    }
  }
}
