/** Runs each piece of work once the one handed in before it has ended, however it ended. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>) => {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
}
