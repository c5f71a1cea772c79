import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { Unanswered } from '#/shell/common/sendOnce';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Decision {
  name: string;
  /** What the service knows it by. */
  value: number;
  /** Filled in blue. */
  isMain?: boolean;
  /** Neither filled nor outlined in blue. */
  isPlain?: boolean;
  question: string;
  answers?: Parameters<typeof confirm>[1];
}

interface Props {
  decisions: readonly Decision[];
  send: (value: number) => Promise<unknown>;
  /** Told to the user afterwards. */
  done?: string;
}

/** Buttons that decide about a record: they ask first, and lead back to the list once the decision is stored. */
export function ReviewBar({ decisions, done = '提交成功', ...props }: Props) {
  const latest = useRef(props);
  latest.current = props;
  const { finishPage } = usePageMoves();
  const [decide] = useState(() =>
    submitOnce(async ({ question, answers, value }: Decision) => {
      if (!(await confirm(question, answers))) return;
      try {
        await latest.current.send(value);
      } catch (failure) {
        // Whether it was stored, the list tells.
        if (failure instanceof Unanswered) finishPage();
        throw failure;
      }
      await nativeBridge.showToast(done, 'success');
      finishPage();
    }),
  );
  return (
    <View style={styles.bar}>
      {decisions.map(decision => (
        <Button
          key={decision.name}
          type={decision.isMain ? 'primary' : 'outlined'}
          style={[styles.button, decision.isPlain && styles.plain]}
          textStyle={decision.isPlain && styles.plainText}
          onPress={() => decide(decision)}
        >
          {decision.name}
        </Button>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 16,
    paddingBottom: Math.max(16, bottomHeight),
    backgroundColor: colors.white,
  },
  button: { flex: 1, height: 40 },
  plain: { borderColor: colors.lightGrey },
  plainText: { color: colors.ink },
});
