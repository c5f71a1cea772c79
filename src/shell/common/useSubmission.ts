import { useRef, useState } from 'react';
import { on } from '#/platform/events';
import { submitOnce } from './submitOnce';

/**
 * For the button that sends a form: further presses are ignored while it runs. What the service has taken isn't lost any
 * more: who goes while he is told so is asked nothing.
 */
export function useSubmission<Args extends unknown[]>(onSubmit?: (...args: Args) => unknown) {
  const [isSent, setSent] = useState(false);
  const send = useRef(onSubmit);
  send.current = onSubmit;
  const [submit] = useState(() =>
    submitOnce(async (...args: Args) => {
      let isRunning = true;
      const stop = on('SENDING', async end => {
        setSent(false);
        if ((await end) === 'stored' && isRunning) setSent(true);
      });
      try {
        await send.current?.(...args);
      } finally {
        stop();
        isRunning = false;
        setSent(false);
      }
    }),
  );
  return { submit, isSent };
}
