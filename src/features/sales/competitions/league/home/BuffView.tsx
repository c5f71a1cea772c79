import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { BackImg } from '../shared/BackImg';
import type { LeagueEntry } from '../shared/records';

interface Props {
  entries?: LeagueEntry[];
  onPress: (entry: LeagueEntry) => void;
}

/** What helps in the contest now, as banners. */
export const BuffView = ({ entries = [], onPress }: Props) =>
  entries.map((entry, index) => (
    <TouchableOpacity
      // biome-ignore lint/suspicious/noArrayIndexKey: a banner is its place
      key={index}
      accessibilityRole="button"
      activeOpacity={0.8}
      style={styles.banner}
      onPress={() => onPress(entry)}
    >
      <BackImg icon="icon/BUFF" />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {entry.title}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {entry.subtitle}
        </Text>
      </View>
      <StaticIcon icon={entry.img} size={58} />
    </TouchableOpacity>
  ));

const styles = StyleSheet.create({
  banner: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 12,
    marginHorizontal: 12,
    paddingLeft: 58,
    paddingRight: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontSize: 16, fontWeight: 'bold', color: '#FFF6B3' },
  note: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    color: colors.white,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
