import { toBase64, toUtf8 } from '#/platform/bytes';
import { md5 } from '#/platform/crypto';
import { serviceTime } from '#/platform/serviceClock';
import { type PictureStore, storePicture } from '#/shell/common/storePicture';
import { OSS, STORE_OSS } from '../environment';

interface Store {
  uploadUrl: string;
  tag: string;
  key: string;
}

const HOUR = 3600;

/** The right to upload for an hour, which the app signs itself. */
function rightTo({ tag, key }: Store) {
  const expires = String(Math.floor(serviceTime() / 1000) + HOUR);
  return toBase64(toUtf8(JSON.stringify({ tag, expires, token: md5(tag + key + expires) })));
}

/** With its dot, which some paths lack. */
const extensionOf = (path: string) => path.match(/\.\w+$/)?.[0].toLowerCase() ?? '';

function store(path: string, to: Store, more: Pick<PictureStore, 'prefix' | 'extension'> = {}) {
  const signed = () => ({ address: to.uploadUrl, auth: rightTo(to), app: 'crm-view', ...more });
  return storePicture(path, signed, 'fid', '图片上传失败，请稍候再试');
}

// Each stores a file of the phone and gives its id, or nothing when that failed and the salesperson gave up.

export const imgUpload = (path: string) => store(path, OSS);
export const videoUpload = (path: string) => store(path, OSS, { extension: extensionOf(path) });
/** For what merchants show of themselves, such as the front of their store. */
export const storeImageUpload = (path: string) =>
  store(path, STORE_OSS, { prefix: STORE_OSS.pathPrefix, extension: extensionOf(path) });
