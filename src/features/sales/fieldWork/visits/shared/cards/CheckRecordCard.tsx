/*
 * Lays out one stored check from top to bottom: its time, where it was made, who made it, the
 * remark, the photos and the ticked points grouped under headings. Distance and address are joined
 * with nothing between them, and a missing one counts as empty text. Without `check_content` no
 * groups follow, while a group without `content` still shows its heading. Names serve as React
 * keys, so they have to differ among the groups and within each group. Each pill hands `TouchTick`
 * its name and its place within its own group, counted from 0.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { colors } from '#/ui/common/theme/colors';
import { TouchTick } from '#/ui/sales/TouchTick';
import type { CheckRecord } from '../records';
import { VisitPeople } from './VisitPeople';

/** A manager's check of a visit. */
export const CheckRecordCard = ({ info }: { info: CheckRecord }) => (
  <View style={styles.card}>
    <Text style={styles.time}>{info.c_t}</Text>
    <Text style={styles.text}>{`${info.check_distance ?? ''}${info.check_address ?? ''}`}</Text>
    <VisitPeople seller={info.check_bd_name} />
    <Text style={styles.desc}>{info.check_desc}</Text>
    <PhotoGrid images={info.check_images} size={50} />
    {info.check_content?.map(({ name, content = [] }) => (
      <View key={name}>
        <Text style={styles.text}>{name}</Text>
        <View style={styles.pills}>
          {content.map((item, itemIndex) => (
            <TouchTick
              key={item.name}
              tickModule="tabList.0"
              tickParam={{ itemKey: item.name, itemIndex, itemName: item.name }}
            >
              <Text style={styles.pill}>{item.name}</Text>
            </TouchTick>
          ))}
        </View>
      </View>
    ))}
  </View>
);

/**
 * `overflow: 'hidden'` belongs to the rounded pill: on iOS a `Text` doesn't clip its background to
 * `borderRadius` without it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, paddingVertical: 12 },
  time: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  text: { fontSize: 12, color: colors.grey },
  desc: { fontSize: 14, lineHeight: 20, color: colors.ink },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 15,
    overflow: 'hidden',
    fontSize: 14,
    color: colors.darkGrey,
    backgroundColor: '#F3F3F3',
  },
});
