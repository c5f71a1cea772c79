import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { deviceWidth } from '#/ui/common/theme/palette';
import { colors } from '../../../common/theme/colors';
import { type NamedStore, showCopySheet } from './showCopySheet';

interface StoreTitleProps {
  info?: Pick<NamedStore, 'comp_id' | 'comp_name'>;
  /** Stands in place of the full name, which is still the one to be copied. */
  shownName?: string;
  onClick?: () => void;
}

/** A merchant's name and id, which a long press copies. */
export const StoreTitle = observer(({ info = {}, shownName = info.comp_name, onClick }: StoreTitleProps) => (
  <TouchableOpacity style={styles.row} onPress={() => onClick?.()} onLongPress={() => showCopySheet(info)}>
    <Text style={styles.name} numberOfLines={1}>
      {shownName}
    </Text>
    <Text style={styles.id} numberOfLines={1}>
      {info.comp_id}
    </Text>
  </TouchableOpacity>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: {
    flexShrink: 1,
    maxWidth: deviceWidth - 120,
    marginRight: 6,
    fontSize: 18,
    fontWeight: 'bold',
    color: colors.ink,
  },
  id: { maxWidth: 100, fontSize: 18, color: colors.grey },
});
