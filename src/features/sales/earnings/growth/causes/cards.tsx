/*
 * Draws the two kinds of record card: a change in a salesperson's position, and a merchant's
 * complaint. Each has its own head and hands the rest to Fields, which lists whatever columns came
 * with the records. A new column therefore needs no change here, while the fields used in the
 * heads are fixed by name.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import { showCopySheet } from '#/ui/sales/cards/StoreCardItem/showCopySheet';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { NamedFields } from '../records';

export interface CauseProps {
  record: NamedFields;
  /** The titles of the fields to show, by their keys. */
  cols: Record<string, string>;
}

/**
 * The rows follow the key order of cols, not that of the record. With cols { reason: '原因' } and a
 * record { reason: 'x', other: 'y' }, the one row is 原因 with x, and `other` stays hidden.
 */
const Fields = ({ record, cols }: CauseProps) => (
  <View style={styles.fields}>
    <Facts facts={Object.entries(cols).map(([key, title]) => [title, record[key]])} labelWidth={112} />
  </View>
);

/**
 * The keys are the very words that the record carries and the card prints. A word that is not
 * listed is drawn in the ink colour.
 */
const changeColors: Record<string, string | undefined> = {
  晋级: colors.green,
  降级: colors.red,
  离职: colors.grey,
  晋升: colors.blue,
};

/** What has happened to a salesperson of the user's. */
export function StaffChange({ record, cols }: CauseProps) {
  // One card serves both promotions and departures, whose records name the change differently.
  // With || an empty promote_type also gives way to change_type, and without either the word stays
  // blank.
  const change = String(record.promote_type || record.change_type || '');
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={[styles.name, styles.wide]}>
          {record.bd_name}
        </Text>
        <Text style={[styles.name, { color: changeColors[change] ?? colors.ink }]}>{change}</Text>
      </View>
      <Fields record={record} cols={cols} />
    </View>
  );
}

/** What a merchant has complained of. */
export function Complaint({ record, cols }: CauseProps) {
  const { goPage } = usePageMoves();
  const { company_id, company_name } = record;
  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.head}
        onPress={() => goPage('ViewNewStoreDetail', { companyId: company_id })}
        onLongPress={() => showCopySheet({ company_id, company_name: String(company_name ?? '') })}
      >
        <StaticIcon icon="icon/icon_shop_b" size={18} />
        <Text numberOfLines={1} style={styles.name}>
          {company_name}
        </Text>
        <Text style={styles.id}>{company_id}</Text>
        <CommonIcon name="ic_arrow_right" size={14} color={colors.grey} />
      </TouchableOpacity>
      <Fields record={record} cols={cols} />
    </View>
  );
}

/**
 * The id's automatic right margin pushes the arrow to the far edge. A long company name shrinks,
 * whereas the id keeps its full width.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, backgroundColor: colors.white },
  head: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  wide: { flex: 1 },
  id: { flexShrink: 0, marginRight: 'auto', fontSize: 12, color: colors.grey },
  fields: { gap: 8, paddingVertical: 12 },
});
