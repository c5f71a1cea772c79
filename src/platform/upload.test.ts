import { expect, test, vi } from 'vitest';
import { network } from './http';
import { upload } from './upload';

test('an upload may take any time as long as it moves, and ends a minute after it last did', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const send = vi.spyOn(network, 'send').mockImplementation(
    ({ signal }) =>
      new Promise((_, reject) => {
        signal?.addEventListener?.('abort', () => reject(new Error()));
      }),
  );
  const ended = vi.fn();
  upload({ address: '/upload', headers: {}, path: 'data:,video', object: 'video' }).catch(ended);
  await vi.waitFor(() => expect(send).toHaveBeenCalled());
  const [{ onUploadProgress }] = send.mock.calls[0];
  for (let minute = 0; minute < 20; minute += 1) {
    await vi.advanceTimersByTimeAsync(59_000);
    onUploadProgress?.({ loaded: minute, bytes: 1, lengthComputable: false });
  }
  expect(ended).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(ended).toHaveBeenCalled();
});
