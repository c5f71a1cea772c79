import { storePicture } from '#/shell/common/storePicture';

/** The right to store pictures, as the operation `getOssAuth` gives it. */
export interface UploadRight {
  'Oss-UploadUrl': string;
  'Oss-Auth': string;
  'App-Code': string;
  acl?: string;
  prefix?: string;
}

/** Stores a picture of the phone and gives its address, or nothing when that failed and the driver was told so. */
export function upload(path: string, right: UploadRight) {
  const { 'Oss-UploadUrl': address, 'Oss-Auth': auth, 'App-Code': app, acl, prefix } = right;
  return storePicture({ address, auth, app, path, prefix, acl }, 'furl', '上传失败，请稍候再试');
}
