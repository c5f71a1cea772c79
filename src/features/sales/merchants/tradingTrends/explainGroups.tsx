import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { explainData } from '../../blocks/popupCard';

const notes = [
  '"全部SKU”是指最近两个月购买的SKU',
  '“本月新增SKU”是指上个月未购买，本月新增购买的SKU',
  '“本月未购买SKU”是指上个月有购买，本月未购买的SKU',
  '“本月购买SKU”是指本月购买的sku',
];

/** Tells which goods belong to which group. */
export const explainGroups = () =>
  explainData(
    <View style={styles.notes}>
      {notes.map(note => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>,
  );

const styles = StyleSheet.create({
  notes: { gap: 5 },
  note: { fontSize: 12, lineHeight: 18, color: colors.ink },
});
