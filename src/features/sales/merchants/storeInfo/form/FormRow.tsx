import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { WholeNumberItem } from '#/features/sales/blocks/formRows/WholeNumberItem';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { same } from '#/platform/functions';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { dayText } from '#/ui/common/calendar/dates';
import { DatePicker } from '#/ui/common/pickers/DatePicker';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';
import { RETURN_KNOWN, returnAnswers, type StoreInfoForm } from './StoreInfoForm';
import type { Row } from './sections';

interface Props {
  form: StoreInfoForm;
  row: Row;
}

const yesNo = [
  { key: 1, title: '是' },
  { key: 0, title: '否' },
];

/** The day on which the merchant is back. */
const ReturnDay = observer(({ form }: Pick<Props, 'form'>) => {
  const { back_time } = form.record;
  return (
    <DatePicker
      okText="确定"
      initialValue={dayjs(back_time || undefined).toDate()}
      minDate={new Date()}
      maxDate={dayjs().add(1, 'year').toDate()}
      onOk={day => form.changeReturn(dayText(day))}
    >
      <Item title="返回日期" must showArrow value={back_time} placeholder="请选择日期" />
    </DatePicker>
  );
});

/** A line of the form about a store. */
export const FormRow = observer(({ form, row }: Props) => {
  const { askPage } = usePageMoves();
  const { record, change } = form;
  const { field, title } = row;
  const value = record[field] as string | number | undefined;
  const look = {
    title,
    must: form.isRequired(field),
    showLine: true,
    editType: form.changed.has(field) ? 1 : 0,
  };

  switch (row.kind) {
    case 'typed': {
      const Typed = row.isNumber ? WholeNumberItem : Item;
      return (
        <Typed
          {...look}
          editable
          value={value}
          placeholder="请输入"
          onChangeText={text => change({ [field]: text })}
        />
      );
    }
    case 'page':
      return (
        <Item
          {...look}
          showArrow
          value={row.text(record, form)}
          placeholder="请选择"
          onPress={async () => {
            const chosen = await row.ask(askPage, form);
            if (chosen) change(chosen);
          }}
        />
      );
    case 'picked': {
      const options = row.options(form);
      const isRange = options.some(({ children }) => children);
      return (
        <Item
          {...look}
          showArrow
          value={isRange ? value : options.find(option => same(option.value, value))?.label}
          placeholder="请选择"
          cols={isRange ? 2 : 1}
          pickerData={options}
          pickerValue={isRange ? String(value ?? '').split('-') : value}
          onPickerOk={values => change({ [field]: isRange ? values.join('-') : values[0] })}
        />
      );
    }
    case 'yesNo':
      return (
        <Item
          {...look}
          right={
            <SwitchTabs
              tabs={yesNo}
              activeKey={Number(value)}
              style={styles.switch}
              activeSwitchStyle={styles.active}
              onClick={answer => change({ [field]: answer })}
            />
          }
        />
      );
    case 'return':
      return (
        <>
          <Item
            {...look}
            right={
              <SwitchTabs
                tabs={returnAnswers.map(answer => ({ key: answer, title: answer }))}
                activeKey={form.returnAnswer}
                style={styles.switch}
                activeSwitchStyle={styles.active}
                onClick={form.changeReturn}
              />
            }
          />
          {form.returnAnswer === RETURN_KNOWN && <ReturnDay form={form} />}
        </>
      );
  }
});

const styles = StyleSheet.create({
  switch: { marginLeft: 'auto', marginVertical: -6 },
  active: { backgroundColor: colors.blue },
});
