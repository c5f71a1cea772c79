import config from '#config';
import type { Service } from './service';

export const UPLOAD_PATH = '/upload';
export const PICTURES_PATH = '/pictures/';

/** What an app must show to store a picture; the driver's gets it from `getOssAuth`. */
export const uploadHeaders = { 'Oss-Auth': 'sample-upload-authorisation', 'App-Code': 'sample-driver' };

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
    const allowed = Object.entries(uploadHeaders).every(([name, value]) => headers.get(name) === value);
    if (!allowed) return { data: null, message: 'no right to upload' };
    const { file, object } = form ?? {};
    if (!(file instanceof File) || typeof object !== 'string') return { data: null, message: 'no picture' };
    pictures.set(object, file);
    return { data: { furl: config.BASE_URL + PICTURES_PATH + encodeURIComponent(object), fid: object } };
  },
});
