/*
 * Shows one after-sale record as a row: its time, then either the goods or a strip of pictures,
 * then a pressable line for each case. Whether the record is about goods or about the whole order
 * decides three things together: the upper part, the list that the lines come from and the wording
 * at the end of each line. The row keeps no state; a press passes the entry and its record to the
 * caller.
 */
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { FastImage } from '#/common-components/primitives';
import { Good } from '#/common-components/sales/Good';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { imageURL } from '#/platform/images';
import type { AfterSaleEntry, AfterSaleListRow } from './records';

interface Props {
  row: AfterSaleListRow;
  /**
   * Gets the record as well, since an entry alone doesn't tell which of the two kinds it belongs
   * to.
   */
  onPress: (entry: AfterSaleEntry, row: AfterSaleListRow) => void;
}

/**
 * Takes 0 and '0' alike. A missing `isWhole` becomes NaN, which is not 0, so such a record counts
 * as one about the whole order.
 */
export const isAboutGoods = ({ isWhole }: AfterSaleListRow) => Number(isWhole) === 0;

/** What the goods cost, and by which unit. */
export const unitPrice = ({ unit_ssu_price = '', format = '' }: AfterSaleListRow) =>
  `¥${unit_ssu_price}/${format}`;

/** What a merchant has asked for after a sale. Each line leads to the case. */
export function AfterSaleRow({ row, onPress }: Props) {
  // Must follow the same test as the rendering below, because the two kinds of entries show
  // different fields. A record without its list gets no lines.
  const entries = (isAboutGoods(row) ? row.oiListDeail : row.compensateInfos) ?? [];
  return (
    <View style={styles.row}>
      <Text style={styles.time}>{row.c_t_str}</Text>
      {isAboutGoods(row) ? (
        <Good
          style={styles.good}
          data={{ image: row.pic && imageURL(row.pic), title: row.name, desc: unitPrice(row) }}
        />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pictures}>
          {row.pics?.map((picture, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two kinds of goods may have the same picture
            <FastImage key={index} source={{ uri: picture }} style={styles.picture} />
          ))}
        </ScrollView>
      )}
      {entries.map((entry, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: the list tells no two cases apart
          key={index}
          accessibilityRole="button"
          style={styles.entry}
          onPress={() => onPress(entry, row)}
        >
          <Text style={styles.text}>{`${entry.c_t_str ?? ''}${entry.user_role_str ?? ''}申请`}</Text>
          {isAboutGoods(row) ? (
            <Text style={styles.kind}>{entry.business_type_str}</Text>
          ) : (
            <Text style={styles.kind}>
              整单赔<Text style={styles.status}>{entry.status_text}</Text>
            </Text>
          )}
          <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: '#FFFFFF' },
  time: { paddingTop: 12, paddingHorizontal: 16, fontSize: 12, color: '#999999' },
  good: { marginTop: -4, paddingBottom: 12, backgroundColor: 'transparent' },
  pictures: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  picture: { width: 54, height: 54, borderRadius: 2, backgroundColor: '#F5F5F5' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EEEEEE',
  },
  text: { flex: 1, fontSize: 12, color: '#666666' },
  kind: { fontSize: 14, color: '#333333' },
  status: { color: '#FF5615' },
});
