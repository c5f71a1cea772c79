import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  name?: string;
  phone?: string;
  isChosen: boolean;
  onPress: () => void;
  onEdit?: () => void;
}

/** Somebody to choose for a visit. */
export const PersonRow = ({ name, phone, isChosen, onPress, onEdit }: Props) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={isChosen} style={styles.row} onPress={onPress}>
    <StaticIcon icon={isChosen ? 'icon/new/icon_checked_circle' : 'icon/unselect_company'} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {!isEmpty(phone) && <Text style={styles.phone}>{phone}</Text>}
    </View>
    {onEdit && (
      <IconButton
        label={`编辑${name}`}
        icon="icon/new/icon_edit"
        size={14}
        hitSlop={10}
        style={styles.edit}
        onPress={onEdit}
      />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 14, color: colors.ink },
  phone: { fontSize: 12, color: colors.grey },
  edit: { paddingLeft: 16, borderLeftWidth: 1, borderLeftColor: colors.line },
});
