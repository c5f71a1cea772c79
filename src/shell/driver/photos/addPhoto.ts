import { host } from '#/platform/host';
import { loading } from '#/shell/common/loading';
import { callsOf } from '../feature';
import { uploadOperations } from '../operations';
import { upload } from '../upload';
import { askImageSource, type ImageSource } from './DriverSelectImage';

const { getOssAuth } = callsOf(uploadOperations);

const settings = { compressImageQuality: 0.4, compressImageMaxHeight: 960 };

/** A photo without one is a press on "cancel". */
const take = (source: ImageSource) => host.photos[source](settings).catch(() => undefined);

export interface PhotoSource {
  /** False allows only what the camera takes now. */
  album?: boolean;
  /** Which store the picture goes to, where it isn't the usual one. */
  code?: string;
}

/** Takes and stores a photo, and gives its address, or nothing when the driver cancels or it can't be stored. */
export async function addPhoto({ album = false, code }: PhotoSource = {}) {
  const source = album ? await askImageSource() : 'openCamera';
  const photo = source && (await take(source));
  // One indicator for both steps: between them nobody could press what sends the form without the photo.
  return photo && loading.during(store(photo.path, code), '上传中...');
}

async function store(path: string, code?: string) {
  const right = await getOssAuth(code ? { code } : {});
  return right && upload(path, right);
}
