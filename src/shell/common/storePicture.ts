import { type PictureUpload, upload } from '#/platform/upload';
import { showToast } from './hostDialogs';
import { loading } from './loading';
import { captureException } from './reports';

/** What names the stored picture in the service's answer: its address, or its id. */
type Field = 'furl' | 'fid';

interface Picture extends Omit<PictureUpload, 'headers'> {
  /** The right to upload, and who has it. */
  auth: string;
  app: string;
}

const RIGHT_LASTS = 3600;
let lastExpiry = 0;

/**
 * When a right to upload ends that begins now, in seconds since 1970. It names the picture as well: one stored in the
 * same second as another must not replace that.
 */
export function nextExpiry() {
  lastExpiry = Math.max(Math.floor(Date.now() / 1000) + RIGHT_LASTS, lastExpiry + 1);
  return lastExpiry;
}

/** Stores a picture while the loading indicator shows; a failure shows the given text and gives nothing. */
export async function storePicture({ auth, app, ...picture }: Picture, field: Field, failureText: string) {
  let stored: string | undefined;
  const headers = {
    'Oss-Auth': auth,
    Connection: 'alive',
    'Content-Type': 'multipart/form-data',
    'App-Code': app,
  };
  loading.add('上传中...');
  try {
    const { data } = await upload<{ data?: Partial<Record<Field, string>> | null }>({ ...picture, headers });
    stored = data?.[field];
    if (!stored) throw new Error('上传服务没有返回标准数据');
  } catch (failure) {
    captureException(failure);
  }
  loading.remove();
  if (!stored) showToast(failureText);
  return stored;
}
