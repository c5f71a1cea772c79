import { StyleSheet } from 'react-native';
import type { StyleOverrides, Theme } from '../../common/theme/plainStyles';

export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { backgroundColor: theme.$fill_base },
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    rowGap: { marginTop: 12 },
    itemWrap: { flex: 1, marginRight: 12 },
    last: { marginRight: 0 },
    itemEmpty: { flex: 1, height: 40, paddingVertical: 12, backgroundColor: 'transparent' },
    item: {
      height: 40,
      justifyContent: 'center',
      borderRadius: theme.$radius_xs,
      backgroundColor: theme.$fill_body,
    },
    itemText: { color: theme.$color_text_base, textAlign: 'center' },
    checked: { backgroundColor: theme.$global_base },
    checkedText: { color: theme.$color_reverse },
    disabled: { backgroundColor: theme.$fill_body },
    disabledText: { color: theme.$color_text_third },
  });

export type CheckboxStyles = StyleOverrides<ReturnType<typeof createStyles>>;
