/*
 * Loads the classes of goods and shows them as a menu of two levels under a caption with what is
 * chosen so far. A press on the first level only opens that class; a press on the second reports a
 * choice. The component stores no choice itself: the page that uses it decides what becomes of it.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { colors } from '#/ui/common/theme/colors';
import { Picker } from '#/ui/common/wheels';
import { couponOperations, type GoodsClass } from '../operations';
import { type ClassChoice, WHOLE_CLASS } from './CouponForm';

const { getGoodsClassList } = callsOf(couponOperations);

/** Every class with others below it can also be chosen as a whole. */
async function loadClasses() {
  // The added entry comes first and has the same id under each class, so its `parent_id` has to
  // say which class is meant. A class without `children` is passed on without the entry.
  const classes = await getGoodsClassList();
  return classes.map(each => ({
    ...each,
    children: each.children && [{ id: WHOLE_CLASS, name: '全部', parent_id: each.id }, ...each.children],
  }));
}

interface Props {
  /** What the coupon is for so far. */
  chosen: string;
  onSelect: (choice: ClassChoice) => void;
}

function Classes({ classes, onSelect }: { classes: GoodsClass[] } & Pick<Props, 'onSelect'>) {
  // Starts with the first class open; with no classes at all nothing is open and the menu gets an
  // empty value.
  const [open, setOpen] = useState(classes[0]?.id);
  return (
    <Picker.Menu
      data={classes}
      level={2}
      value={open === undefined ? [] : [open]}
      fieldNames={{ label: 'name', value: 'id', children: 'children' }}
      onChange={([parent_id, id], [parent, child]) => {
        // No second id means that only the first level was pressed.
        if (id === undefined) setOpen(parent_id);
        else {
          // The name ends up on the coupon, so a whole class goes by its own name: "粮油" rather
          // than "粮油-全部", but "粮油-大米" for a small one.
          const name = id === WHOLE_CLASS ? parent.label : `${parent.label}-${child.label}`;
          onSelect({ id, name, parent_id });
        }
      }}
    />
  );
}

/** The classes of goods that a coupon can be for. */
export const GoodsClassChooser = ({ chosen, onSelect }: Props) => (
  <View style={styles.fill}>
    <Text style={styles.caption}>{chosen ? `选择分类--${chosen}` : '选择分类'}</Text>
    <AnswerView isLasting load={loadClasses}>
      {classes => <Classes classes={classes} onSelect={onSelect} />}
    </AnswerView>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  caption: { paddingVertical: 12, paddingHorizontal: 16, fontSize: 14, color: colors.darkGrey },
});
