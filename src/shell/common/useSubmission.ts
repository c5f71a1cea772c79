import { useRef, useState } from 'react';
import { submitOnce } from './submitOnce';

/**
 * For the button that sends a form: further presses are ignored while it runs. What was sent isn't lost any more: who
 * goes while he is told so is asked nothing.
 */
export function useSubmission<Args extends unknown[]>(onSubmit?: (...args: Args) => unknown) {
  const [isSent, setSent] = useState(false);
  const send = useRef(onSubmit);
  send.current = onSubmit;
  const [submit] = useState(() =>
    submitOnce(async (...args: Args) => {
      setSent(true);
      try {
        await send.current?.(...args);
      } finally {
        setSent(false);
      }
    }),
  );
  return { submit, isSent };
}
