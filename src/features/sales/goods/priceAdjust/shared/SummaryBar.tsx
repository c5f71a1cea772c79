import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Props {
  /** What has come together so far. */
  children: ReactNode;
  hint?: string;
  button: string;
  disabled: boolean;
  onPress: () => void;
}

/** Ends a page on which goods come together: what there is of them, and the button that takes them. */
export const SummaryBar = ({ children, hint, button, disabled, onPress }: Props) => (
  <View style={styles.bar}>
    <View style={styles.texts}>
      {children}
      {hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
    <Button type="primary" radius={false} width={117} disabled={disabled} onPress={onPress}>
      {button}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 2, paddingHorizontal: 16 },
  hint: { fontSize: 10, color: colors.grey },
});
