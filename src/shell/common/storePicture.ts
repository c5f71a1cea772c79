import { md5 } from '#/platform/crypto';
import { type PictureUpload, upload } from '#/platform/upload';
import { confirm } from '#/ui/common/popups/confirm';
import { loading } from './loading';
import { errorCatcher } from './requestReports';

/** What names the stored picture in the service's answer: its address, or its id. */
type Field = 'furl' | 'fid';

/** Where a picture is stored, and how it is named there. */
export interface PictureStore extends Pick<PictureUpload, 'address' | 'acl'> {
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

async function send(
  path: string,
  { auth, app, prefix = '', extension = '', ...store }: PictureStore,
  field: Field,
) {
  const headers = {
    'Oss-Auth': auth,
    Connection: 'alive',
    'Content-Type': 'multipart/form-data',
    'App-Code': app,
  };
  const object = prefix + newName(path) + extension;
  const { data } = await upload<{ data?: Partial<Record<Field, string>> | null }>({
    ...store,
    path,
    object,
    headers,
  });
  if (!data?.[field]) throw new Error('上传服务没有返回标准数据');
  return data[field];
}

/**
 * Stores a picture of the phone while the loading indicator shows. After a failure the user can try again, as often as he
 * likes: he may have left the place where he took it. Gives nothing once he gives up.
 */
export async function storePicture(
  path: string,
  /** Asked before each try, since a right to upload runs out. */
  storeNow: () => PictureStore | Promise<PictureStore>,
  field: Field,
  failureText: string,
) {
  do {
    try {
      const attempt = async () => send(path, await storeNow(), field);
      return await loading.during(attempt(), '上传中...');
    } catch (failure) {
      errorCatcher(failure);
    }
  } while (await confirm(failureText, { title: '', yes: '重试', no: '放弃', insists: true }));
  return undefined;
}
