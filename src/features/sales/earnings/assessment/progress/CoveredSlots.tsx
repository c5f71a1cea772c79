import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Coverage, TargetSlot } from '../records';
import { TargetBar } from './TargetBar';

interface Props {
  caption: string;
  coverage: Coverage;
  slots?: readonly TargetSlot[];
}

const isReached = ({ is_show }: TargetSlot) => Number(is_show) === 1;
const LONGEST_NAME = 4;

/** The people or teams of a manager, and which of them he has come along with. */
export function CoveredSlots({ caption, coverage, slots = [] }: Props) {
  const type = Number(coverage.acc_type);
  if (type !== 1 && type !== 2) return null;
  return (
    <>
      <TargetBar caption={caption} value={coverage.real_value} target={coverage.target_value} />
      <View style={styles.slots}>
        {slots.map((slot, index) =>
          type === 2 ? (
            // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
            <View key={index} style={[styles.team, isReached(slot) && styles.reachedTeam]}>
              <Text numberOfLines={2} style={[styles.name, isReached(slot) && styles.reachedName]}>
                {slot.desc}
              </Text>
            </View>
          ) : (
            // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place
            <View key={index} style={styles.person}>
              <StaticIcon icon={`icon/icon_person_${isReached(slot) ? 'sel' : 'unSel'}`} size={28} />
              <Text style={styles.name}>{slot.desc?.slice(0, LONGEST_NAME)}</Text>
            </View>
          ),
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12, paddingHorizontal: 12, paddingBottom: 16 },
  team: {
    width: '29.5%',
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: '1.9%',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: colors.ground,
  },
  reachedTeam: { backgroundColor: colors.blue },
  person: { width: 56, alignItems: 'center', gap: 4 },
  name: { fontSize: 12, textAlign: 'center', color: colors.grey },
  reachedName: { color: colors.white },
});
