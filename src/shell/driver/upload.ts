import { storePicture } from '#/shell/common/storePicture';
import { sessionInfo } from './session';

/** The right to store pictures, as the operation `getOssAuth` gives it. */
export interface UploadRight {
  'Oss-UploadUrl': string;
  'Oss-Auth': string;
  'App-Code': string;
  acl?: string;
  prefix?: string;
}

const RIGHT_LASTS = 3600;
let lastExpiry = 0;

/** Stores a picture of the phone and gives its address, or nothing when that failed and the driver was told so. */
export function upload(path: string, right: UploadRight) {
  const { 'Oss-UploadUrl': address, 'Oss-Auth': auth, 'App-Code': app, acl, prefix = '' } = right;
  // It names the picture: one stored in the same second as another must not replace that.
  lastExpiry = Math.max(Math.floor(Date.now() / 1000) + RIGHT_LASTS, lastExpiry + 1);
  const headers = {
    'Oss-Auth': auth,
    Connection: 'alive',
    'Content-Type': 'multipart/form-data',
    'App-Code': app,
  };
  const object = `${prefix}${sessionInfo.userInfo?.phone ?? ''}_${lastExpiry}`;
  return storePicture({ address, headers, path, object, acl }, 'furl', '上传失败，请稍候再试');
}
