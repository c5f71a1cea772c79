import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';

/** What kind of invoice it is, and whose goods it is about. */
export const InvoiceTags = ({ kind, source }: { kind?: string; source?: string }) => (
  <View style={styles.tags}>
    {kind && <Tag text={kind} style={{ backgroundColor: colors.blue }} />}
    {source && <Tag text={source} style={{ backgroundColor: colors.green }} />}
  </View>
);

const styles = StyleSheet.create({ tags: { flexDirection: 'row', gap: 4 } });
