/*
 * Shows a button that unfolds the record of a team: a ring chart and, below it, one bar for each
 * member. The open state lives here and starts closed, and the button flips it. Both the ring and
 * the bars read the same members, so they agree on names and figures.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { ChartView } from '#/ui/sales/optionCharts';
import type { Side } from '../shared/records';
import { figureOf, nameOf, sharesOf } from '../shares';
import { ShareBar } from './ShareBar';
import { settlePieOption } from './settlePie';

/** What each member of the user's team has reached, for who wants to see it. */
export function TeamRecord({ members = [] }: { members?: Side[] }) {
  // Stands before the early return, since React needs the same hooks in the same order at each
  // render, also when members arrive later.
  const [isOpen, setOpen] = useState(false);
  // Without members the toggle goes too, as it would have nothing to unfold.
  if (members.length === 0) return null;
  return (
    <View style={styles.team}>
      {isOpen && <Ring members={members} />}
      {isOpen &&
        sharesOf(members).map(({ side, share }, place) => (
          <ShareBar
            // biome-ignore lint/suspicious/noArrayIndexKey: a member is its place
            key={place}
            title={nameOf(side)}
            share={share}
            value={figureOf(side)}
            color="#FFDF55"
          />
        ))}
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={14}
        style={styles.toggle}
        onPress={() => setOpen(!isOpen)}
      >
        <Text style={styles.text}>{isOpen ? '收起' : '查看队员战绩'}</Text>
        <CommonIcon name={isOpen ? 'ic_arrow_up' : 'ic_arrow_down'} size={8} color={colors.white} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Mounted only while the record is open, so closing drops the chart and its option, and opening
 * builds them anew.
 */
function Ring({ members }: { members: Side[] }) {
  // The option stays the same object as long as the members array does, so a render for another
  // reason hands the chart nothing new.
  const option = useMemo(
    () => settlePieOption(members.map(member => ({ name: nameOf(member), value: figureOf(member) }))),
    [members],
  );
  return <ChartView option={option} height={180} />;
}

const styles = StyleSheet.create({
  team: { gap: 12, marginHorizontal: 28 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 4 },
  text: { fontSize: 12, color: colors.white },
});
