import axios from 'axios';
import config from '#config';

export const UPLOAD_URL = `${config.LOG_ENGINE}/encryptLog`;

interface Target {
  url: string;
  method?: string;
}

/** The tracer's way to the log engine. */
export class TracerTransport {
  async fetch({ url }: Target, body: Uint8Array): Promise<unknown> {
    try {
      return await axios.post(url, body, {
        headers: { 'Content-Type': 'application/x-protobuf' },
        responseType: 'arraybuffer',
      });
    } catch (failure) {
      console.log(String(failure));
      throw new Error('protobuf errors with using logmessage_pb');
    }
  }
}
