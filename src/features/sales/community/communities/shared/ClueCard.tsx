/*
 * Draws a clue as a list card whose content depends on its kind, along with the labels for its
 * status. ListCard provides the frame and CardFooter the last row. PartnerLabel and the PARTNER
 * text are exported for use outside the card as well.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { CardFooter, ListCard } from './ListCard';
import { type Clue, type ClueKind, isPartner } from './records';

/** Why somebody can't lead another community. */
export const PARTNER = '已被注册为Hollin合伙人';

/** How the review of a clue stands. A refusal tells its reason. */
function ReviewLabel({ clue: { status, operator_reason = '' } }: { clue: Clue }) {
  // Number lets 1 and '1' count alike. A missing status becomes NaN, matches neither case and
  // gives no label.
  if (Number(status) === 1) return <Text style={[styles.label, { color: colors.blue }]}>审核中</Text>;
  // Only 3 goes on to the refusal, which can be pressed to read the reason. A status of 2, for
  // example, shows nothing.
  if (Number(status) !== 3) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={12}
      style={styles.row}
      onPress={() =>
        nativeBridge.alert({
          msg: operator_reason,
          buttons: [{ name: '知道了', key: 'confirm', textColor: colors.blue }],
        })
      }
    >
      <StaticIcon icon="icon/clue_reject" size={14} />
      <Text style={[styles.label, { color: colors.red }]}>已驳回</Text>
    </TouchableOpacity>
  );
}

/** A leader who is a partner already can't lead another community. */
export const PartnerLabel = ({ clue }: { clue: Clue }) =>
  isPartner(clue) ? (
    <Text accessibilityRole="button" style={styles.note} onPress={() => nativeBridge.alert({ msg: PARTNER })}>
      {clue.status}
    </Text>
  ) : null;

interface ClueCardProps {
  /**
   * Its status is read in two ways: for 'KP' PartnerLabel prints it as text, for 'KP+POI'
   * ReviewLabel compares it as a number.
   */
  clue: Clue;
  /**
   * Chooses title and rows: 'KP' is headed by the person and shows the phone, 'POI' by the place
   * and shows the address, and 'KP+POI' by the place and shows both. The distance of a 'POI'
   * stands above the address, so the footer gets an empty one instead of repeating it.
   */
  kind: ClueKind;
  /** Leaves out the ways to go there and to call. */
  isShort?: boolean;
  /**
   * Without it ListCard disables the whole card.
   */
  onPress?: () => void;
}

/** A place for a community, somebody who could lead one, or both together. */
export const ClueCard = ({ clue, kind, isShort, onPress }: ClueCardProps) => (
  <ListCard
    title={kind === 'KP' ? clue.person_name : clue.poi_name}
    id={kind === 'KP+POI' && !isShort ? clue.poi_id : undefined}
    label={kind === 'KP' ? <PartnerLabel clue={clue} /> : kind === 'KP+POI' && <ReviewLabel clue={clue} />}
    onPress={onPress}
  >
    {kind === 'KP+POI' && isShort && (
      <Text style={styles.note}>{[clue.person_name, clue.distance].filter(Boolean).join(' | ')}</Text>
    )}
    {kind === 'POI' && <Text style={styles.note}>{clue.distance}</Text>}
    {kind !== 'POI' && (
      <View style={styles.row}>
        <StaticIcon icon="icon/tel_clue" size={14} />
        <Text style={styles.text}>{clue.phone}</Text>
      </View>
    )}
    {kind !== 'KP' && (
      <View style={styles.row}>
        <StaticIcon icon="icon/address_clue" size={14} />
        <Text numberOfLines={1} style={styles.text}>
          {clue.poi_address}
        </Text>
      </View>
    )}
    {isShort ? (
      <Text style={[styles.note, styles.last]}>{clue.create_time}</Text>
    ) : (
      <CardFooter
        time={clue.create_time}
        place={
          kind === 'KP'
            ? undefined
            : { ...clue, address: clue.poi_address, distance: kind === 'POI' ? '' : clue.distance }
        }
        person={kind === 'POI' ? undefined : { name: clue.person_name, phone: clue.phone }}
      />
    )}
  </ListCard>
);

/**
 * The short card ends in a plain line of text instead of CardFooter. ListCard has no padding at
 * the bottom, so last adds it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  label: { fontSize: 12 },
  text: { flex: 1, fontSize: 14, color: colors.darkGrey },
  note: { fontSize: 12, color: colors.grey },
  last: { paddingBottom: 16 },
});
