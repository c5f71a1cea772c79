import { expect } from 'vitest';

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
export async function failOnFault(runTest: () => Promise<void>) {
  faults.length = 0;
  await runTest();
  expect(faults, 'faults that the test did not expect').toEqual([]);
}
