import { createHttpClient } from './http';
import { appendPicture, formHeaders } from './pictureForm';

export interface PictureUpload {
  address: string;
  headers: Record<string, string>;
  /** Where the picture lies on the phone. */
  path: string;
  /** In bytes, where it is more than a picture. */
  size?: number;
  /** The name under which the service stores it. */
  object: string;
  /** Who may read it. */
  acl?: string;
}

/** A picture takes its time on a weak network, but the user can't wait for ever. */
const PICTURE_MS = 60_000;
/** Such a network carries so much of a video in a millisecond. */
const BYTES_PER_MS = 150;

const client = createHttpClient({
  responseType: 'text',
  // An answer that is no JSON is a failure.
  transformResponse: text => JSON.parse(text),
});

/** Stores a picture at an upload service and gives the service's answer. */
export async function upload<Answer>({ address, headers, path, size = 0, object, acl }: PictureUpload) {
  const form = new FormData();
  await appendPicture(form, path, object);
  form.append('object', object);
  if (acl !== undefined) form.append('acl', acl);
  const { data } = await client.post<Answer>(address, form, {
    headers: formHeaders(headers),
    timeout: PICTURE_MS + size / BYTES_PER_MS,
  });
  return data;
}
