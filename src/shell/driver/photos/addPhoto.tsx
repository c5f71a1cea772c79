import { KZModal } from '#/common-components/KZModal';
import { host } from '#/platform/host';
import { callsOf } from '../feature';
import { uploadOperations } from '../operations';
import { upload } from '../upload';

const { getOssAuth } = callsOf(uploadOperations);

const settings = { compressImageQuality: 0.4, compressImageMaxHeight: 960 };

type Source = keyof typeof host.photos;

/** A photo without one is a press on "cancel". */
const take = (source: Source) => host.photos[source](settings).catch(() => undefined);

function askSource() {
  return new Promise<Source>(resolve => {
    KZModal.operation([
      { text: '拍照', onPress: () => resolve('openCamera') },
      { text: '从相册中选择', onPress: () => resolve('openAlbum') },
    ]);
  });
}

export interface PhotoSource {
  /** False allows only what the camera takes now. */
  album?: boolean;
  /** Which store the picture goes to, where it isn't the usual one. */
  code?: string;
}

/** Takes and stores a photo, and gives its address, or nothing when the driver cancels or it can't be stored. */
export async function addPhoto({ album = false, code }: PhotoSource = {}) {
  const photo = await take(album ? await askSource() : 'openCamera');
  const right = photo && (await getOssAuth(code ? { code } : {}));
  return right && upload(photo.path, right);
}
