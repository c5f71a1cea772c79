interface FormPart {
  fieldName: string;
  /** Of a text, or of a file on the phone. */
  string?: string;
  name?: string;
}

/** What React Native asks of the phone's network: one record on iOS, its members one by one on Android. */
interface Sent {
  method: string;
  url: string;
  headers: [string, string][] | Record<string, string>;
  data?: { string?: string; formData?: FormPart[] };
  /** "base64" for what the app reads as bytes. */
  responseType: string;
}
type Arguments =
  | [query: Sent, told: (id: number) => void]
  | [
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      data: Sent['data'],
      responseType: string,
    ];

function bodyOf({ method, data }: Sent) {
  if (method.toUpperCase() === 'GET') return undefined;
  if (!data?.formData) return data?.string ?? JSON.stringify(data);
  const form = new FormData();
  for (const { fieldName, string, name } of data.formData) {
    form.append(fieldName, string ?? new File(['photo'], name ?? fieldName));
  }
  return form;
}

/** The phone's network, which hands every request to `answer`. */
export function createNetwork(
  answer: (request: Request) => Promise<Response>,
  emit: (event: string, args: unknown[]) => void,
) {
  const underWay = new Set<Promise<void>>();
  let lastId = 0;

  async function run(id: number, sent: Sent) {
    const { method, url, responseType } = sent;
    try {
      const body = bodyOf(sent);
      const headers = new Headers(sent.headers);
      // It has to name what lies between the parts.
      if (body instanceof FormData) headers.delete('Content-Type');
      const response = await answer(new Request(new URL(url, 'http://localhost'), { method, headers, body }));
      emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
      const content = Buffer.from(await response.arrayBuffer());
      emit('didReceiveNetworkData', [id, content.toString(responseType === 'base64' ? 'base64' : 'utf8')]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (failure) {
      // Android calls it a time-out when a request has found no connection.
      const { message, name } = failure as Error;
      emit('didCompleteNetworkResponse', [id, message, name === 'TimeoutError']);
    }
  }

  function sendRequest(...args: Arguments) {
    let id = ++lastId;
    let sent: Sent;
    if (args.length === 2) {
      sent = args[0];
      args[1](id);
    } else {
      const [method, url, own, headers, data, responseType] = args;
      id = own;
      sent = { method, url, headers, data, responseType };
    }
    const request = run(id, sent).finally(() => underWay.delete(request));
    underWay.add(request);
  }

  return {
    module: { sendRequest },
    /** Waits until no request is under way. */
    async rest() {
      do {
        await Promise.all(underWay);
        await new Promise(setImmediate);
      } while (underWay.size);
    },
  };
}
