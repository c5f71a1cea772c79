import { createHttpClient } from '#/platform/http';
import config from '#config';

export const UPLOAD_URL = `${config.LOG_ENGINE}/encryptLog`;

interface Target {
  url: string;
  method?: string;
}

const client = createHttpClient({ timeout: 10_000 });

/** The tracer's way to the log engine. */
export class TracerTransport {
  /** Sends an encoded batch and gives the answer, or nothing when that is empty. */
  async fetch({ url }: Target, body: Uint8Array): Promise<ArrayBuffer | undefined> {
    try {
      const { data } = await client.post<ArrayBuffer | undefined>(url, body, {
        headers: { 'Content-Type': 'application/x-protobuf' },
        responseType: 'arraybuffer',
      });
      return data?.byteLength ? data : undefined;
    } catch (cause) {
      throw new Error('protobuf errors with using logmessage_pb', { cause });
    }
  }

  /** Gives the answer's record, or nothing when the request failed. */
  async jsonFetch({ url, method = 'POST' }: Target, body: object): Promise<unknown> {
    try {
      const headers = { 'Content-Type': 'application/json' };
      return (await client.request({ url, method, data: body, headers })).data;
    } catch (failure) {
      console.log(String(failure));
      return undefined;
    }
  }
}
