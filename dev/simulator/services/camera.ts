import type { HostCamera } from '#/platform/host/contract';
import { shoot } from './photos';

/** The live picture on screen. */
interface Finder {
  onTaken: () => void;
  /** A picture stays until there is none. */
  show: (address?: string) => void;
}

let finder: Finder | undefined;

/** Hands the camera to a view until the returned function is called. */
export function openFinder(opened: Finder) {
  finder = opened;
  return () => {
    if (finder === opened) finder = undefined;
  };
}

export const camera: HostCamera = {
  async capture({ quality, width }) {
    if (!finder) throw new Error('No camera is open');
    finder.onTaken();
    const { path } = await shoot({ compressImageQuality: quality, compressImageMaxHeight: width / 0.75 });
    finder?.show(path);
    return path;
  },
  resume: () => finder?.show(),
};
