import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';

export interface Entry {
  key: string | number;
  label: string;
}

interface MenuProps {
  entries: readonly Entry[];
  chosen?: Entry;
  onPress: (entry: Entry) => void;
}

const EntryMenu = ({ entries, chosen, onPress }: MenuProps) => (
  <DropDownList data={entries} showIconOnChose={false} style={styles.menu} onItemPress={onPress}>
    <View style={styles.anchor}>
      <Text style={styles.label} numberOfLines={1}>
        {chosen?.label}
      </Text>
      <CommonIcon name="ic_arrow_down" size={12} color="$text_color_secondary" />
    </View>
  </DropDownList>
);

interface DayAndAreaProps {
  days: readonly Entry[];
  day: Entry;
  onDayPress: (day: Entry) => void;
  areas: readonly Entry[];
  area?: Entry;
  onAreaPress: (area: Entry) => void;
}

/** Which day's deliveries are shown, and where. */
export const DayAndArea = ({ days, day, onDayPress, areas, area, onAreaPress }: DayAndAreaProps) => (
  <View style={styles.row}>
    <EntryMenu entries={days} chosen={day} onPress={onDayPress} />
    <EntryMenu entries={areas} chosen={area} onPress={onAreaPress} />
  </View>
);

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', height: 40, backgroundColor: '$container_bg_color' },
  menu: { flex: 1 },
  anchor: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  label: { flexShrink: 1, marginRight: 4, fontSize: '$font_size_sm', color: '$text_color' },
});
