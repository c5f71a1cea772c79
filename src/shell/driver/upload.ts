import { storePicture } from '#/shell/common/storePicture';
import { callsOf } from './feature';
import { uploadOperations } from './operations';

const { getOssAuth } = callsOf(uploadOperations);

/**
 * Stores a picture of the phone and gives its address, or nothing when that failed and the driver gave up. The code names
 * the store, where it isn't the usual one.
 */
export function upload(path: string, code?: string) {
  const store = async () => {
    const right = await getOssAuth(code ? { code } : {});
    if (!right) throw new Error('The service gives no right to upload');
    const { 'Oss-UploadUrl': address, 'Oss-Auth': auth, 'App-Code': app, acl, prefix } = right;
    return { address, auth, app, acl, prefix };
  };
  return storePicture(path, store, 'furl', '上传失败，请稍候再试');
}
