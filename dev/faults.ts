import { expect, type TestContext } from 'vitest';

const faults: string[] = [];
const { error } = console;
console.error = (...details) => {
  faults.push(details.map(String).join(' '));
  error(...details);
};

/**
 * Fails a test in which the app or the framework reported a fault, which both do as an error in the console. A test that
 * expects one silences these: `vi.spyOn(console, 'error').mockReturnValue()`.
 */
export async function failOnFault(runTest: () => Promise<void>, { task }: TestContext) {
  faults.length = 0;
  await runTest();
  // Some faults are reported only once, so another try would hide them.
  if (faults.length > 0) Object.assign(task, { retry: { condition: () => false } });
  expect(faults, 'faults that the test did not expect').toEqual([]);
}
