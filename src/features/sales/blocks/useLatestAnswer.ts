import { useCallback, useEffect, useRef, useState } from 'react';
import { reportFault } from '#/shell/common/reportFault';

/** What a service has answered to the latest question. Until then, and if it fails, the answer before stays. */
export function useLatestAnswer<Answer>() {
  const [answer, take] = useState<Answer>();
  const latest = useRef<Promise<Answer>>(undefined);
  const ask = useCallback((question: Promise<Answer> | undefined) => {
    latest.current = question;
    question?.then(given => latest.current === question && take(given)).catch(reportFault);
  }, []);
  return [answer, ask] as const;
}

/** The same for a question that follows from a choice: it is asked anew for each other one. */
export function useAnswer<Answer>(choice: unknown, question: () => Promise<Answer> | undefined) {
  const [answer, ask] = useLatestAnswer<Answer>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another choice asks anew
  useEffect(() => ask(question()), [choice]);
  return answer;
}
