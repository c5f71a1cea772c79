import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { host } from '#/platform/host';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { NavEntry } from '../shared/records';

interface Props {
  buttons?: readonly NavEntry[];
  /** In the merchant's chat. */
  unreadCount?: number;
  onPress?: (button: NavEntry, index: number) => void;
}

const CHAT = 'im_message';
const VISIBLE = 4;

/** The buttons at the bottom of the new merchant page, as the service chose them. */
export function BottomBar({ buttons = [], unreadCount = 0, onPress }: Props) {
  const shown = buttons.filter(({ name_en }) => name_en !== CHAT || host.available('IM'));
  return (
    <ScrollView
      horizontal
      scrollEnabled={shown.length > VISIBLE}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.row}
    >
      {shown.map((button, index) => {
        const { name, name_en, icon, corner_marker } = button;
        const marker = name_en === CHAT ? unreadCount || '' : corner_marker;
        return (
          <TouchableOpacity
            key={name_en || name}
            accessibilityRole="button"
            style={styles.cell}
            onPress={() => onPress?.(button, index)}
          >
            {Boolean(icon) && <StaticIcon icon={icon} size={20} />}
            {Boolean(name) && <FittingText style={styles.name}>{name}</FittingText>}
            {Boolean(marker) && (
              <View style={styles.badge}>
                <Text style={styles.marker}>{marker}</Text>
              </View>
            )}
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

/** Room for the button that begins a visit. */
const VISIT_BUTTON = 125;
/** The longest names, with a gap. */
const FOUR_CHARACTERS = 44;

const styles = StyleSheet.create({
  bar: { flex: 1, height: 56, backgroundColor: colors.white },
  row: { paddingHorizontal: deviceWidth < 360 ? 8 : 16 },
  cell: {
    width: Math.max((deviceWidth - 48 - VISIT_BUTTON) / VISIBLE, FOUR_CHARACTERS),
    height: 56,
    gap: 4,
    paddingHorizontal: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  name: { maxWidth: '100%', fontSize: 10, color: colors.darkGrey },
  badge: {
    position: 'absolute',
    top: 4,
    left: '50%',
    minWidth: 20,
    height: 14,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: colors.red,
  },
  marker: { fontSize: 8, color: colors.white },
});
