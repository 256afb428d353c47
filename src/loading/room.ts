/*
 * Lists five screens, each as a function that makes a new instance whenever it is called, so no
 * screen is built when this module loads.
 */
import type { Room } from '../Room';
import type { Wish } from '../Wishes';
import { AssetsLoadingFull } from './AssetsLoadingFull';
import { Detour } from './Detour';
import { PackageLoadingFull } from './downloads/PackageLoadingFull';
import { UpdateDownloader } from './downloads/UpdateDownloader';
import { UpdateLoading } from './downloads/UpdateLoading';

export const room: Room = {
  screens: {
    assetsLoading: () => new AssetsLoadingFull(),
    packageLoading: () => new PackageLoadingFull(),
    updateDownloader: () => new UpdateDownloader(),
    updateLoading: () => new UpdateLoading(),
    detour: () => new Detour(),
  },
};

/**
 * Merges into the interface in Game for the type checker alone: no value is set here, so readers
 * must allow for an undefined wish.
 */
declare module '../Game' {
  interface RoomFields {
    /** What the next screen is asked to open. */
    wish?: Wish;
  }
}
