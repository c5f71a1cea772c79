import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAnswer } from '#/shell/common/useAnswer';
import { colors } from '#/ui/common/theme/colors';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import type { Rules } from './prices';

type LoadRules = () => Promise<Rules>;

/** The popup that explains the rules of a page, which draws it, and what opens it. */
export function useRules(load: LoadRules) {
  const rules = useAnswer(load).value;
  const handle = useRef<InfoPopupHandle>(null);
  const popup = (
    <InfoPopup
      title={rules?.title}
      renderChild={() =>
        rules?.descs?.map(line => (
          <Text key={line} style={styles.rule}>
            {line}
          </Text>
        ))
      }
      onRef={opened => {
        handle.current = opened;
      }}
    />
  );
  return { popup, open: () => handle.current?.open() };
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
  rule: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: colors.darkGrey },
});
