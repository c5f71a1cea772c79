import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { FadingScreen } from '#/ui/sales/FadingScreen';
import type { Rules } from './prices';

type LoadRules = () => Promise<Rules>;

/** The popup that explains the rules of a page, which draws it, and what opens it. */
export function useRules(load: LoadRules) {
  const { value: rules, hasFailed, isKnown, refresh } = useAnswer(load);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const popup = (
    <FadingScreen visible={isOpen} onClose={close}>
      <View style={styles.screen}>
        <View style={styles.box}>
          <Text style={styles.title}>{rules?.title}</Text>
          <ScrollView style={styles.rules}>
            {hasFailed && !isKnown && <LoadFailure height={44} onRetry={refresh} />}
            {rules?.descs?.map(line => (
              <Text key={line} style={styles.rule}>
                {line}
              </Text>
            ))}
          </ScrollView>
          <Button type="primary" radius={false} fontSize={16} onPress={close}>
            知道了
          </Button>
        </View>
      </View>
    </FadingScreen>
  );
  return { popup, open: () => setOpen(true) };
}

/** The button of a title bar that explains the rules of the page. */
export function RulesButton({ load }: { load: LoadRules }) {
  const { popup, open } = useRules(load);
  return (
    <>
      <Text accessibilityRole="button" style={styles.button} onPress={open}>
        规则
      </Text>
      {popup}
    </>
  );
}

const styles = StyleSheet.create({
  button: { padding: 8, fontSize: 14, color: colors.blue },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  box: { width: 300, height: 267, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.white },
  title: { marginVertical: 16, fontSize: 20, textAlign: 'center', color: colors.ink },
  rules: { flex: 1, paddingHorizontal: 16 },
  rule: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
