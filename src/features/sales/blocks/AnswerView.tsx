import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LoadingHolder } from '#/common-components/sales/placeholders';
import { on } from '#/platform/events';
import { reportFault } from '#/shell/common/reportFault';

interface Props<Answer> {
  /** Asked once, and again when the user wishes it after a failure or has signed in anew. */
  load: () => Promise<Answer>;
  children: (answer: Answer) => ReactNode;
}

/** A part of a page that is filled from one answer. After a failure a press asks for it again. */
export function AnswerView<Answer>({ load, children }: Props<Answer>) {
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
  if (!hasFailed) return <LoadingHolder isLoading height={200} />;
  return (
    <Text accessibilityRole="button" style={styles.failure} onPress={ask}>
      加载失败，点击重试
    </Text>
  );
}

const styles = StyleSheet.create({
  failure: { paddingVertical: 90, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#999999' },
});
