import config from '#config';
import { identify } from './salesProtocol';
import { Refusal, type RequestBody, type Samples } from './sample';
import { createSampleAnswers, type Tables } from './sampleAnswers';
import type { Service } from './service';

const tables: Tables = import.meta.glob('../../src/{features,shell}/sales/**/operations.ts', { eager: true });
/** Each gives the sample answers to the operations of the folder that it is named after. */
export const salesSamples = import.meta.glob<Samples>(['./sales/**/*.ts', '!./sales/**/*.test.ts']);

/** Where the sales services stand below the gateway's address. */
export const SALES_PATH = config.SALES_URL.replace(config.BASE_URL, '');

/** What the passport service answers without knowing who asks. */
const isOpen = (path: string) => path.startsWith('/passport/');
const LOGIN_LOST = 1024;

/** The sales gateway with the state of one run. */
export function createSalesService(paidBills: Set<string>): Service<RequestBody> {
  const dataFor = createSampleAnswers(tables, salesSamples, paidBills);

  function sender(path: string, body: RequestBody) {
    const person = identify(body);
    if (!person && !isOpen(path)) throw new Refusal('登录失效', { errorCode: LOGIN_LOST });
    return person;
  }

  return {
    read: (_, request) => request.json().catch(() => undefined),
    async answer(address, _headers, body) {
      const path = address.replace(SALES_PATH, '');
      try {
        // The app takes an answer without data for a failure.
        const data = (await dataFor(path, body, known => sender(path, known))) ?? {};
        return { ret: 1, data };
      } catch (failure) {
        if (!(failure instanceof Refusal)) throw failure;
        const { errorCode = 0, ...details } = failure.details;
        return { ret: 0, error: { code: errorCode, msg: failure.message, ...details } };
      }
    },
  };
}
