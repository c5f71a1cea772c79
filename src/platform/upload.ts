import { createHttpClient } from './http';
import { appendPicture, formHeaders } from './pictureForm';

export interface PictureUpload {
  address: string;
  headers: Record<string, string>;
  /** Where the picture lies on the phone. */
  path: string;
  /** The name under which the service stores it. */
  object: string;
  /** Who may read it. */
  acl?: string;
}

/** A large video takes its time on a weak network. Once nothing has moved for so long, the network is dead. */
const LONGEST_PAUSE_MS = 60_000;

const client = createHttpClient({
  responseType: 'text',
  // Whether it is stored, the answer alone tells. One that is no JSON is a failure.
  validateStatus: null,
  transformResponse: text => JSON.parse(text),
});

/** Stores a picture at an upload service and gives the service's answer. */
export async function upload<Answer>({ address, headers, path, object, acl }: PictureUpload) {
  const form = new FormData();
  await appendPicture(form, path, object);
  form.append('object', object);
  if (acl !== undefined) form.append('acl', acl);
  const end = new AbortController();
  let pause: ReturnType<typeof setTimeout> | undefined;
  const moved = () => {
    clearTimeout(pause);
    pause = setTimeout(() => end.abort(), LONGEST_PAUSE_MS);
  };
  moved();
  try {
    const { data } = await client.post<Answer>(address, form, {
      headers: formHeaders(headers),
      signal: end.signal,
      onUploadProgress: moved,
    });
    return data;
  } finally {
    clearTimeout(pause);
  }
}
