import { StyleSheet, Text, View } from 'react-native';
import type { MapMarker } from '#/platform/ui/mapContract';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { MapPinMarker } from './MapPinMarker';

type Mark = Pick<MapMarker, 'view' | 'isCentered'>;

const styles = StyleSheet.create({
  dot: { width: 16, height: 16, borderRadius: 8 },
  visited: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors.red,
  },
  number: { fontSize: 12, color: colors.white },
});

const icon = (name: string): Mark => ({
  view: <StaticIcon icon={`icon/new/${name}`} size={26} />,
  isCentered: true,
});
const pin = (name: string): Mark => ({ view: <MapPinMarker icon={`icon/new/${name}`} /> });
const dot = (color: string): Mark => ({
  view: <View style={[styles.dot, { backgroundColor: color }]} />,
  isCentered: true,
});

interface KindMarks {
  planned: Mark;
  plannedPressed: Mark;
  unplanned: Mark;
  unplannedPressed: Mark;
}

/** By `visit_plan_status`: the salesperson's own merchants, nobody's, and those that are recommended. */
const marks: Record<number, KindMarks | undefined> = {
  1: {
    planned: icon('icon_clock'),
    plannedPressed: pin('icon_private_isPlan_sel'),
    unplanned: icon('icon_private_company'),
    unplannedPressed: pin('icon_private_noPlan_sel'),
  },
  2: {
    planned: icon('icon_select_public'),
    plannedPressed: pin('icon_public_isPlan_sel'),
    unplanned: dot(colors.red),
    unplannedPressed: dot(colors.blue),
  },
  3: {
    planned: icon('icon_blue_star'),
    plannedPressed: pin('icon_recommand_isPlan_sel'),
    unplanned: icon('icon_red_star'),
    unplannedPressed: pin('icon_recommand_noPlan_sel'),
  },
};

/** How a merchant of the visit plans stands on a map; one of an unknown kind doesn't. */
export function planMark(kind: number, isPlanned: boolean, isPressed: boolean): Mark | undefined {
  const known = marks[kind];
  if (isPlanned) return isPressed ? known?.plannedPressed : known?.planned;
  return isPressed ? known?.unplannedPressed : known?.unplanned;
}

/** A merchant who has been visited, with his number in the plan. */
export const visitedMark = (number: number): Mark => ({
  view: (
    <View style={styles.visited}>
      <Text style={styles.number}>{number}</Text>
    </View>
  ),
  isCentered: true,
});
