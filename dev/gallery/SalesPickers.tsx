/*
 * Opens wheels from boxed rows and shows the choice back in the row that opened them. A picker
 * hands its result to onOk, which stores it in state, and the row's text is built again from that
 * state. The day and month wheels share one pair of bounds, while the time wheel has none.
 */
import { useState } from 'react';
import { Text, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { Sample } from './Sample';

const Trigger = ({ text }: { text: string }) => (
  <View style={{ padding: 12, borderWidth: 1, borderColor: '#EEEEEE', borderRadius: 3 }}>
    <Text style={{ color: '#333333' }}>{text}</Text>
  </View>
);

/**
 * The outer array holds the columns and the inner one the options of a column, so feedback[0][0]
 * is the first option of the one column.
 */
const feedback = [
  [
    { name: '价格偏高', id: 1 },
    { name: '缺货，商户改从菜市场进货', id: 2 },
    { name: '配送时间太晚', id: 3 },
    { name: '暂无需求', id: 4 },
  ],
];
/**
 * The levels differ in depth and type: provinces have text values, cities have numbers, and the
 * last entry has no children.
 */
const cities = [
  {
    label: '辽宁省',
    value: '21',
    children: [
      { label: '沈阳市', value: 2101 },
      { label: '大连市', value: 2102 },
    ],
  },
  { label: '天津市', value: '12', children: [{ label: '滨海新区', value: 1201 }] },
  { label: '海外', value: '99' },
];
const greenButtons = { submit: { color: '#0daf52', fontSize: 14 } };

/** The wheels of the sales kit, opened from rows. */
export default function SalesPickers() {
  // Months count from zero, so this is 7 May 2024, inside the bounds of 15 March 2023 and 10 May
  // 2024.
  const [day, setDay] = useState(new Date(2024, 4, 7));
  const [month, setMonth] = useState(new Date(2024, 1, 1));
  // Kept as text for the row; the time wheel is not given it as a value.
  const [time, setTime] = useState('08:30');
  const [reason, setReason] = useState(feedback[0][0]);
  // One value per level, outermost first, in the types that the tree uses.
  const [city, setCity] = useState(['21', 2101]);
  // Must name the same place as the initial city, because labels are stored here and not looked up
  // from the values.
  const [place, setPlace] = useState('辽宁省 沈阳市');
  const minDate = new Date(2023, 2, 15);
  const maxDate = new Date(2024, 4, 10);
  return (
    <>
      <Sample name="Picker.DatePicker">
        <Picker.DatePicker
          mode="date"
          value={day}
          {...{ minDate, maxDate }}
          onOk={setDay}
          styles={greenButtons}
        >
          <Trigger text={`配送日期 ${day.toLocaleDateString('zh-CN')}`} />
        </Picker.DatePicker>
        <Picker.DatePicker mode="month" value={month} {...{ minDate, maxDate }} onOk={setMonth}>
          <Trigger text={`账单月份 ${month.getFullYear()}年${month.getMonth() + 1}月`} />
        </Picker.DatePicker>
        <Picker.DatePicker mode="time" minuteStep={15} onOk={chosen => setTime(chosen.format('HH:mm'))}>
          <Trigger text={`送达时间 ${time}`} />
        </Picker.DatePicker>
      </Sample>
      <Sample name="Picker">
        <Picker
          data={feedback}
          value={reason.id}
          fieldNames={{ label: 'name', value: 'id' }}
          onOk={(_, [chosen]) => setReason(chosen as typeof reason)}
        >
          <Trigger text={`反馈类型 ${reason.name}`} />
        </Picker>
        <Picker
          data={[cities]}
          cols={2}
          cascade
          value={city}
          onOk={(values, options) => {
            // Values and labels come from one confirmation and are stored together, so the wheel
            // and the row agree.
            setCity(values);
            setPlace(options.map(({ label }) => label).join(' '));
          }}
        >
          <Trigger text={`所在城市 ${place}`} />
        </Picker>
      </Sample>
    </>
  );
}
