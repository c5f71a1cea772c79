import type { SampleDriver } from '#dev/samples/people';
import { identify, isWrapped, unwrap, wrap } from './driverProtocol';
import { Refusal, type RequestBody, type Samples } from './sample';
import { createSampleAnswers, type Tables } from './sampleAnswers';
import type { Service } from './service';

const tables: Tables = import.meta.glob('../../src/{features,shell}/driver/**/operations.ts', {
  eager: true,
});
/** Each gives the sample answers to the operations of the folder that it is named after. */
export const driverSamples = import.meta.glob<Samples>(['./driver/**/*.ts', '!./driver/**/*.test.ts']);

/** The driver gateway with the state of one run. */
export function createDriverService(): Service<RequestBody> {
  /** Each driver has rounds, goods and money of his own. */
  const runs = new Map<SampleDriver | undefined, ReturnType<typeof createSampleAnswers>>();
  function runOf(driver: SampleDriver | undefined) {
    const dataFor = runs.get(driver) ?? createSampleAnswers(tables, driverSamples);
    runs.set(driver, dataFor);
    return dataFor;
  }
  return {
    async read(path, request) {
      try {
        const record = await request.json();
        return isWrapped(path) ? unwrap(record) : record;
      } catch {
        return undefined;
      }
    },
    async answer(path, headers, body) {
      try {
        const driver = body && identify(path, headers, body);
        const data = await runOf(driver)(path, body, () => driver);
        return { ret: 1, data, message: '', errorCode: null };
      } catch (failure) {
        if (!(failure instanceof Refusal)) throw failure;
        return { ret: 0, data: null, message: failure.message, errorCode: null, ...failure.details };
      }
    },
    seal: (path, answer) => (isWrapped(path) ? wrap(answer) : answer),
  };
}
