import { md5 } from '#/platform/crypto';
import { type PictureUpload, upload } from '#/platform/upload';
import { showToast } from './hostDialogs';
import { loading } from './loading';
import { captureException } from './reports';

/** What names the stored picture in the service's answer: its address, or its id. */
type Field = 'furl' | 'fid';

interface Picture extends Omit<PictureUpload, 'headers' | 'object'> {
  /** The right to upload, and who has it. */
  auth: string;
  app: string;
  /** Stand before and behind the name that the picture gets. */
  prefix?: string;
  extension?: string;
}

/**
 * A name that nobody can guess, since everybody may open the picture who knows it. Phones name the files of pictures at
 * random; the random numbers of their script engine alone can be worked out.
 */
const newName = (path: string) => md5(`${path} ${Date.now()} ${Math.random()}`);

/** Stores a picture while the loading indicator shows; a failure shows the given text and gives nothing. */
export async function storePicture(
  { auth, app, prefix = '', extension = '', ...picture }: Picture,
  field: Field,
  failureText: string,
) {
  let stored: string | undefined;
  const headers = {
    'Oss-Auth': auth,
    Connection: 'alive',
    'Content-Type': 'multipart/form-data',
    'App-Code': app,
  };
  const object = prefix + newName(picture.path) + extension;
  loading.add('上传中...');
  try {
    const { data } = await upload<{ data?: Partial<Record<Field, string>> | null }>({
      ...picture,
      object,
      headers,
    });
    stored = data?.[field];
    if (!stored) throw new Error('上传服务没有返回标准数据');
  } catch (failure) {
    captureException(failure);
  }
  loading.remove();
  if (!stored) showToast(failureText);
  return stored;
}
