import { host } from '#/platform/host';
import { takingPhoto } from '#/shell/common/photosUnderWay';
import { upload } from '../upload';
import { askImageSource, type ImageSource } from './DriverSelectImage';

const settings = { compressImageQuality: 0.4, compressImageMaxHeight: 960 };

/** A photo without one is a press on "cancel". */
const take = (source: ImageSource) => takingPhoto(host.photos[source](settings)).catch(() => undefined);

export interface PhotoSource {
  /** False allows only what the camera takes now. */
  album?: boolean;
  /** Which store the picture goes to, where it isn't the usual one. */
  code?: string;
}

/** Takes and stores a photo, and gives its address, or nothing when the driver cancels or gives up storing it. */
export async function addPhoto({ album = false, code }: PhotoSource = {}) {
  const source = album ? await askImageSource() : 'openCamera';
  const photo = source && (await take(source));
  return photo && upload(photo.path, code);
}
