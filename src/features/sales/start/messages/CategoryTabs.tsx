import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { colors } from '#/ui/common/theme/colors';
import { categories } from './categories';
import { unreadMessages } from './shared/unreadMessages';

interface Props {
  active: number;
  onPress: (category: number) => void;
}

/** The kinds of messages, with how many of each are unread. */
export const CategoryTabs = observer(({ active, onPress }: Props) => (
  <View style={styles.bar}>
    {categories.map(({ title }, index) => (
      <TouchableOpacity
        key={title}
        accessibilityRole="tab"
        aria-selected={index === active}
        style={styles.tab}
        onPress={() => onPress(index)}
      >
        <View>
          <Text style={[styles.title, index === active && styles.active]}>{title}</Text>
          <CountBadge value={unreadMessages.counts[index]} style={styles.badge} />
        </View>
        {index === active && <View style={styles.line} />}
      </TouchableOpacity>
    ))}
  </View>
));

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', backgroundColor: colors.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, color: colors.darkGrey },
  active: { fontWeight: 'bold', color: colors.blue },
  badge: { position: 'absolute', top: -6, left: 30 },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 28,
    height: 2,
    borderRadius: 1,
    backgroundColor: colors.blue,
  },
});
