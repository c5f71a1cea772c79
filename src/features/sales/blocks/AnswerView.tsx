import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { on } from '#/platform/events';
import { reportFault } from '#/shell/common/reportFault';
import { LoadingHolder } from '#/ui/sales/placeholders/LoadingHolder';
import { LoadFailure } from './LoadFailure';

interface Props<Answer> {
  /** Asked once, and again after a failure, when the user wishes it or the network is back, and after a new login. */
  load: () => Promise<Answer>;
  /** Of what stands here until the answer does. */
  height?: number;
  children: (answer: Answer) => ReactNode;
}

/** A part of a page that is filled from one answer. After a failure a press asks for it again. */
export function AnswerView<Answer>({ load, height = 200, children }: Props<Answer>) {
  const [answer, take] = useState<{ given: Answer }>();
  const [hasFailed, setFailed] = useState(false);
  const question = useRef(load);
  /** Tells which answer counts: none after the page has closed. */
  const running = useRef<unknown>(undefined);

  const ask = useCallback(async () => {
    const asked = question.current();
    running.current = asked;
    setFailed(false);
    try {
      const given = await asked;
      if (running.current === asked) take({ given });
    } catch (failure) {
      reportFault(failure);
      if (running.current === asked) setFailed(true);
    }
  }, []);

  useEffect(() => {
    ask();
    const stop = on('SIGNED_IN', ask);
    return () => {
      stop();
      running.current = undefined;
    };
  }, [ask]);

  if (answer) return children(answer.given);
  if (hasFailed) return <LoadFailure height={height} onRetry={ask} />;
  return <LoadingHolder isLoading height={height} />;
}
