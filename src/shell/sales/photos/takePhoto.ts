import { host } from '#/platform/host';
import type { PhotoOptions } from '#/platform/host/contract';
import { nativeBridge } from '../nativeBridge';
import { imagePickerManager } from './imagePickerManager';

export interface PhotoSource {
  /** False allows only what the camera takes now. */
  showPhotoLibrary?: boolean;
  imageParams?: PhotoOptions;
}

const plain = { textColor: '#333333', bold: false, fontSize: 16 };

const askSource = () =>
  new Promise<string | undefined>(resolve =>
    nativeBridge.showSheet({
      buttons: [
        { name: '从相册选择', key: 'library', ...plain },
        { name: '拍照', key: 'photo', ...plain },
      ],
      cancelDict: { name: '取消', ...plain },
      resolve,
      reject: () => resolve(undefined),
    }),
  );

/** Where the photo lies that the salesperson takes or chooses; nothing when he cancels. */
export async function takePhoto({ showPhotoLibrary, imageParams = {} }: PhotoSource) {
  const source = showPhotoLibrary ? await askSource() : 'photo';
  if (!source) return undefined;
  const photo =
    source === 'photo'
      ? await imagePickerManager.openCamera(imageParams)
      : await host.photos.openAlbum(imageParams).catch(() => undefined);
  return photo?.path;
}
