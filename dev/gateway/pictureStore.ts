import { fromBase64, fromUtf8 } from '#/platform/bytes';
import { md5 } from '#/platform/crypto';
import config from '#config';
import type { Service } from './service';

export const UPLOAD_PATH = '/upload';
export const PICTURES_PATH = '/pictures/';

/** What the driver's app must show to store a picture; it gets it from `getOssAuth`. */
export const uploadHeaders = { 'Oss-Auth': 'sample-upload-authorisation', 'App-Code': 'sample-driver' };

const hasDriversRight = (headers: Headers) =>
  Object.entries(uploadHeaders).every(([name, value]) => headers.get(name) === value);

/** The sales apps sign their right with the key of the store that they name. */
function hasSignedRight(headers: Headers) {
  if (headers.get('App-Code') !== 'crm-view') return false;
  try {
    const { tag, expires, token } = JSON.parse(fromUtf8(fromBase64(headers.get('Oss-Auth') ?? '')));
    const store = [config.OSS, config.STORE_OSS].find(candidate => candidate.tag === tag);
    return store !== undefined && expires * 1000 > Date.now() && token === md5(tag + store.key + expires);
  } catch {
    return false;
  }
}

interface PictureForm {
  file: unknown;
  object: unknown;
  acl: unknown;
}

/** Stores uploaded pictures under their object names. */
export const createPictureStore = (pictures: Map<string, File>): Service<PictureForm> => ({
  async read(_, request) {
    try {
      // The framework's types know only the phones' forms, which can't be read.
      const form = (await request.formData()) as unknown as Map<string, unknown>;
      return { file: form.get('file'), object: form.get('object'), acl: form.get('acl') };
    } catch {
      return undefined;
    }
  },
  answer(_, headers, form) {
    if (!hasDriversRight(headers) && !hasSignedRight(headers)) {
      return { data: null, message: 'no right to upload' };
    }
    const { file, object } = form ?? {};
    if (!(file instanceof File) || typeof object !== 'string') return { data: null, message: 'no picture' };
    pictures.set(object, file);
    return { data: { furl: config.BASE_URL + PICTURES_PATH + encodeURIComponent(object), fid: object } };
  },
});
