import { useEffect, useRef, useState } from 'react';
import { reportFault } from '#/shell/common/reportFault';

/**
 * What a service answers for the present choice, asked anew for each other one. Until it is here the answer before
 * stays; one that comes too late is dropped.
 */
export function useAnswer<Answer>(choice: unknown, ask: () => Promise<Answer> | undefined) {
  const [answer, take] = useState<Answer>();
  const latest = useRef(ask);
  latest.current = ask;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice is asked for anew
  useEffect(() => {
    let isCurrent = true;
    latest
      .current()
      ?.then(given => isCurrent && take(given))
      .catch(reportFault);
    return () => {
      isCurrent = false;
    };
  }, [choice]);
  return answer;
}
