import { useCallback, useRef, useState } from 'react';
import { reportFault } from '#/shell/common/reportFault';

/** What a service has answered to the latest question. Until then, and if it fails, the answer before stays. */
export function useLatestAnswer<Answer>() {
  const [answer, take] = useState<Answer>();
  const latest = useRef<Promise<Answer>>(undefined);
  const ask = useCallback((question: Promise<Answer>) => {
    latest.current = question;
    question.then(given => latest.current === question && take(given)).catch(reportFault);
  }, []);
  return [answer, ask] as const;
}
