import { useState } from 'react';
import { Button } from '#/ui/common/Button';
import { CalendarList, type ChosenDays } from '#/ui/common/calendar/CalendarList';
import { dayText } from '#/ui/common/calendar/dates';
import { popupCalendarList } from '#/ui/common/calendar/PopupCalendarList';
import { DatePicker, DatePickerView } from '#/ui/common/pickers/DatePicker';
import { FlatPicker } from '#/ui/common/pickers/FlatPicker';
import type { CascadeNode } from '#/ui/common/pickers/FlatPickerAdapter';
import { FlatPickerView } from '#/ui/common/pickers/FlatPickerView';
import { Picker, popupPicker } from '#/ui/common/pickers/Picker';
import { Text, View } from '#/ui/common/primitives';
import { Step, Steps } from '#/ui/common/Steps';
import { Sample } from './Sample';

const inDays = (days: number) => dayText(new Date(Date.now() + days * 86_400_000));

function Calendars() {
  const [days, setDays] = useState<ChosenDays>([inDays(-9), inDays(-2)]);
  return (
    <>
      <Sample name="popupCalendarList: at most 8 days more">
        <Button onPress={async () => setDays((await popupCalendarList({ days, maxRange: 8 })) ?? days)}>
          {days.join(' 至 ') || '选择时间'}
        </Button>
      </Sample>
      <Sample name="CalendarList: one day, until next month">
        <View style={{ height: 420 }}>
          <CalendarList chooseType="day" maxDate={inDays(30)} />
        </View>
      </Sample>
    </>
  );
}

const options = (...labels: string[]): CascadeNode[] => labels.map(label => ({ label, value: label }));
const reasons: CascadeNode[] = [
  {
    label: '商品问题',
    value: 1,
    children: options(
      '腐烂变质',
      '外包装破损',
      '规格与订单不符，商户要求更换为同一品牌的整箱商品，并且当天送到',
    ),
  },
  { label: '商户问题', value: 2, children: options('无人收货', '地址错误') },
  { label: '其他（需要查询）', value: 3, needQuery: true },
  ...options('天气原因', '车辆故障', '道路拥堵', '仓库出货晚'),
];
const getQueryItems = async () => {
  await new Promise(done => setTimeout(done, 800));
  return options('系统原因', '临时改单');
};

const Row = ({ title, value }: { title: string; value: string }) => (
  <View style={{ flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 8 }}>
    <Text style={{ color: '$text_color' }}>{title}</Text>
    <Text style={{ color: '$text_color_sub' }}>{value || '请选择'}</Text>
  </View>
);

function Openers() {
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const keep = (name: string) => (_: unknown, items: readonly ({ label: string } | undefined)[]) =>
    setChosen(held => ({ ...held, [name]: items.map(item => item?.label).join(' / ') }));
  const date = chosen.date ? new Date(chosen.date) : new Date();
  return (
    <>
      <Sample name="FlatPicker">
        <FlatPicker data={reasons} getQueryItems={getQueryItems} onOk={keep('flat')}>
          <Row title="报损原因" value={chosen.flat} />
        </FlatPicker>
      </Sample>
      <Sample name="FlatPicker of the sales apps">
        <FlatPicker autoWidth data={reasons} getQueryItems={getQueryItems} onOk={keep('sales')}>
          <Row title="申请原因" value={chosen.sales} />
        </FlatPicker>
      </Sample>
      <Sample name="Picker, popupPicker, DatePicker">
        <Picker title="报损原因" cols={2} data={reasons} onOk={keep('picker')}>
          <Row title="Picker" value={chosen.picker} />
        </Picker>
        <DatePicker
          title="送达日期"
          initialValue={date}
          onOk={day => setChosen({ ...chosen, date: dayText(day) })}
        >
          <Row title="DatePicker" value={chosen.date} />
        </DatePicker>
        <Button
          onPress={async () => {
            const choice = await popupPicker({ title: '请选择报缺原因', cols: 1, data: reasons });
            if (choice) keep('popup')(...choice);
          }}
        >
          {chosen.popup || 'popupPicker'}
        </Button>
      </Sample>
    </>
  );
}

export default function KitPickers() {
  return (
    <>
      <Openers />
      <Sample name="FlatPickerView: starts at the second level">
        <View style={{ marginHorizontal: -12 }}>
          <FlatPickerView data={reasons} initialValue={start} tabTitle="原因" />
        </View>
      </Sample>
      <Calendars />
      <Sample name="DatePickerView, Picker in place">
        <DatePickerView title="时间" mode="time" initialValue={now} visibleItemCount={3} />
        <Picker position="none" cols={1} data={reasons} showToolbar={false} visibleItemCount={3} />
      </Sample>
      <Sample name="Steps">
        <Steps active={1} style={{ backgroundColor: '$page_bg_color' }}>
          <Step text={1} title="取件" />
          <Step text={2} title="配送" styles={{ stepTitleActive: { color: '$warning_color' } }} />
          <Step text={3} title="返仓" />
        </Steps>
      </Sample>
    </>
  );
}

const start = [1, '腐烂变质'];
const now = new Date();
