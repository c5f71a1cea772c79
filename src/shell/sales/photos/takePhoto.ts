import { host } from '#/platform/host';
import type { PhotoOptions } from '#/platform/host/contract';
import { takingPhoto } from '#/shell/common/photosUnderWay';
import { colors } from '#/ui/common/theme/colors';
import { nativeBridge } from '../nativeBridge';
import { imagePickerManager } from './imagePickerManager';

export interface PhotoSource {
  /** False allows only what the camera takes now. */
  showPhotoLibrary?: boolean;
  imageParams?: PhotoOptions;
}

const plain = { textColor: colors.ink, bold: false, fontSize: 16 };

const askSource = (camera: string) =>
  nativeBridge.showSheet({
    buttons: [
      { name: '从相册选择', key: 'library', ...plain },
      { name: camera, key: 'photo', ...plain },
    ],
    cancelDict: { name: '取消', ...plain },
  });

/** The photo or video that the salesperson takes or chooses; nothing when he cancels. */
export async function takePicture({ showPhotoLibrary, imageParams = {} }: PhotoSource) {
  const camera = imageParams.mediaType === 'video' ? '拍视频' : '拍照';
  const source = showPhotoLibrary ? await askSource(camera) : 'photo';
  if (!source) return undefined;
  return source === 'photo'
    ? imagePickerManager.openCamera(imageParams)
    : takingPhoto(host.photos.openAlbum(imageParams)).catch(() => undefined);
}

/** Where it lies on the phone. */
export const takePhoto = async (source: PhotoSource) => (await takePicture(source))?.path;
