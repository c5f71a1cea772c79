import { toBase64, toUtf8 } from '#/platform/bytes';
import { md5 } from '#/platform/crypto';
import { nextExpiry, storePicture } from '#/shell/common/storePicture';
import { OSS, STORE_OSS } from '../environment';
import { sessionInfo } from '../session';

interface Store {
  uploadUrl: string;
  tag: string;
  key: string;
}

/** The right to upload until then, which the app signs itself. */
function rightTo({ tag, key }: Store, expiry: number) {
  const expires = String(expiry);
  return toBase64(toUtf8(JSON.stringify({ tag, expires, token: md5(tag + key + expires) })));
}

/** With its dot, which some paths lack. */
const extensionOf = (path: string) => path.match(/\.\w+$/)?.[0].toLowerCase() ?? '';

function store(path: string, to: Store, prefix = '', extension = '') {
  const expiry = nextExpiry();
  const object = `${prefix}${sessionInfo.app.phone ?? ''}_${expiry}${extension}`;
  const picture = { address: to.uploadUrl, auth: rightTo(to, expiry), app: 'crm-view', path, object };
  return storePicture(picture, 'fid', '图片上传失败，请稍候再试');
}

// Each stores a file of the phone and gives its id, or nothing when that failed and the salesperson was told so.

export const imgUpload = (path: string) => store(path, OSS);
export const videoUpload = (path: string) => store(path, OSS, '', extensionOf(path));
/** For what merchants show of themselves, such as the front of their store. */
export const storeImageUpload = (path: string) =>
  store(path, STORE_OSS, STORE_OSS.pathPrefix, extensionOf(path));
