import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ChoiceCard } from '#/features/sales/blocks/choice/ChoiceCard';
import { bottomHeight } from '#/platform/screen';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { popupSimple } from '#/ui/common/popups/PopupSimpleView';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { IconButton } from '#/ui/sales/IconButton';
import type { TaskItem } from '../records';
import { type Answers, chosenPlaces, isRequired, optionsOf } from './TaskForm';

interface Props {
  items: readonly TaskItem[];
  /** What is chosen at first. */
  answers: Answers;
}

/** Asks for the choices of a task; nothing when the sheet is closed without them. */
export const askFeedback = (props: Props) =>
  popupSimple<Answers>({
    animationType: 'slide-up',
    content: close => <TaskFeedback {...props} close={close} />,
  });

function TaskFeedback({ items, answers, close }: Props & { close: (answers?: Answers) => void }) {
  const [chosen, setChosen] = useState(answers);
  const confirm = () => {
    const missing = items.find(item => isRequired(item) && chosenPlaces(item, chosen).length === 0);
    if (missing) nativeBridge.showToast(`请选择${missing.item_name_cn ?? ''}`);
    else close(chosen);
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.head}>
        <Text style={styles.title}>任务反馈</Text>
        <IconButton label="关闭" icon="icon/icon_dele_g" size={20} onPress={() => close()} />
      </View>
      <ScrollView style={styles.items}>
        {items.map(item => (
          <ChoiceCard
            key={item.item_name_en}
            heading={item.item_name_cn}
            must={isRequired(item)}
            multiple={item.item_input_type === 'checkbox'}
            options={optionsOf(item).map(({ name = '' }, place) => ({ label: name, value: place }))}
            optionStyles={optionStyles}
            chosen={chosenPlaces(item, chosen)}
            onChange={places => setChosen({ ...chosen, [item.item_name_en ?? '']: places })}
          />
        ))}
      </ScrollView>
      <Button type="primary" style={styles.button} onPress={confirm}>
        确定
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: 520, paddingBottom: bottomHeight, backgroundColor: colors.white },
  head: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  items: { flexGrow: 0, flexShrink: 1 },
  button: { margin: 16 },
});

const optionStyles = StyleSheet.create({
  item: {
    height: 40,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: 2,
    backgroundColor: colors.white,
  },
  itemText: { fontSize: 12, textAlign: 'center', color: colors.darkGrey },
  checked: { borderColor: colors.blue, backgroundColor: '#EAF1FE' },
  checkedText: { color: colors.blue },
});
