import { createHttpClient } from './http';
import { appendPicture, formHeaders } from './pictureForm';

interface PictureUpload {
  address: string;
  headers: Record<string, string>;
  /** Where the picture lies on the phone. */
  path: string;
  /** The name under which the service stores it. */
  object: string;
  /** Who may read it. */
  acl?: string;
}

/** The service's word counts, not the status of its answer; one that is no JSON is a failure. */
const client = createHttpClient({
  responseType: 'text',
  validateStatus: () => true,
  transformResponse: text => JSON.parse(text),
});

/** Stores a picture at an upload service and gives the service's answer. */
export async function upload<Answer>({ address, headers, path, object, acl }: PictureUpload) {
  const form = new FormData();
  await appendPicture(form, path, object);
  form.append('object', object);
  if (acl !== undefined) form.append('acl', acl);
  const { data } = await client.post<Answer>(address, form, { headers: formHeaders(headers) });
  return data;
}
