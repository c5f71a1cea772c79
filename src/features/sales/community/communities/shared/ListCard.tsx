/*
 * Provides the frame that community and clue cards share, and the footer that may close it.
 * ListCard puts the title, an optional label and an id above its children. CardFooter is passed in
 * as one of those children, so a card can do without it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Clipboard } from '#/platform/ui/clipboard';
import { callMap } from '#/shell/common/phoneAndMap';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import type { Point } from '#/shell/sales/position';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { DottedLine } from '#/ui/sales/placeholders/DottedLine';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/**
 * Leaving out place or person removes that button together with the divider before it.
 */
interface FooterProps {
  time?: string;
  /** Shows the way to the place. */
  place?: { location?: Point; address?: string; distance?: string };
  /** Calls the person. */
  person?: { name?: string; phone?: string };
}

/** Ends a card: when it was made, the way there, and a call. */
export function CardFooter({ time, place, person }: FooterProps) {
  // The defaults let a footer without a place be drawn without throwing. A place without a
  // location still shows its distance, but its button is disabled, as there are no coordinates for
  // the map.
  const { location, address = '', distance = '' } = place ?? {};
  return (
    <>
      <DottedLine />
      <View style={styles.footer}>
        <Text style={[styles.note, styles.time]}>{time}</Text>
        {place && (
          <>
            <View style={commonStyles.diverLine} />
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="导航"
              disabled={!location}
              style={styles.action}
              onPress={() => location && callMap(location.lat, location.lon, address)}
            >
              <StaticIcon icon="icon/icon_address_small" size={14} />
              <Text style={styles.note}>{distance}</Text>
            </TouchableOpacity>
          </>
        )}
        {person && (
          <>
            <View style={commonStyles.diverLine} />
            <TouchableOpacity
              accessibilityRole="button"
              style={[styles.action, styles.person]}
              onPress={() => nativeBridge.callPhone(person.phone)}
            >
              <StaticIcon icon="icon/icon_phone_small" size={14} />
              <Text numberOfLines={1} style={[styles.note, styles.person]}>
                {person.name}
              </Text>
            </TouchableOpacity>
          </>
        )}
      </View>
    </>
  );
}

/**
 * The id decides two things: when it is empty, neither its line nor the long press exists.
 */
interface Props {
  title?: string;
  /** Stands below the title. A long press on the card copies both. */
  id?: Id;
  /** Stands at the end of the title row. */
  label?: ReactNode;
  /**
   * Without it the touchable is disabled, and that turns off the long press too.
   */
  onPress?: () => void;
  children: ReactNode;
}

/** A community or a clue in a list. */
export function ListCard({ title = '', id, label, onPress, children }: Props) {
  // Joins title and id with nothing in between: title "A" and id 12 give "A12". It is attached
  // only when there is an id, since the template would otherwise write out "undefined".
  const copy = () => {
    Clipboard.setString(`${title}${id}`);
    nativeBridge.showToast('门店名和门店ID已复制');
  };
  return (
    <TouchableOpacity
      disabled={!onPress}
      style={styles.card}
      onPress={onPress}
      onLongPress={isEmpty(id) ? undefined : copy}
    >
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {label}
      </View>
      {!isEmpty(id) && <Text style={styles.note}>{id}</Text>}
      {children}
    </TouchableOpacity>
  );
}

/**
 * The card has no bottom padding because the footer's minimum height of 44 already gives room
 * there; children that end otherwise bring their own. In the footer the time grows and moves the
 * buttons to the right, and person shrinks on both the button and its text, so a long name is cut
 * off instead of overflowing the row.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 8, padding: 16, paddingBottom: 0, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  footer: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { flexGrow: 1 },
  action: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  person: { flexShrink: 1 },
});
