import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { bottomHeight } from '#/platform/screen';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { sessionInfo } from '#/shell/sales/session';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { TouchableOpacity } from '#/ui/common/primitives';
import { StepperOld } from '#/ui/common/StepperOld';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { KZModal } from '#/ui/sales/KZModal';
import type { ExchangeDay, ExchangeWeek } from '../records';

export interface ExchangeChoice {
  exchange_date: string;
  exchange_num: number;
}

/** Managers come along on visits. */
const visitWord = () => (sessionInfo.app.isManager ? '陪访' : '拜访');

/** What the user can still exchange, in words. */
export const surplusName = () => `可用价值${visitWord()}数`;

const weekdays = ['周日', '周一', '周二', '周三', '周四', '周五', '周六'];

async function isSure({ exchange_date, exchange_num }: ExchangeChoice) {
  const [, month, day] = exchange_date.split('-');
  const key = await nativeBridge.alert({
    title: '确认兑换',
    msg: `${day ? `${month}月${day}日` : ''}有效${visitWord()}${exchange_num}`,
    buttons: [
      { name: '确认兑换', key: 'confirm', textColor: colors.blue },
      { name: '取消', key: 'cancel' },
    ],
  });
  return key === 'confirm';
}

/** Asks for which day of the week visits are to be exchanged, and how many. */
export const askExchange = (week: ExchangeWeek) =>
  KZModal.popup<ExchangeChoice>({
    title: `兑换有效${visitWord()}`,
    styles: { title: { fontWeight: 'bold' } },
    leftDisable: true,
    right: <CommonIcon name="ic_close" size={16} color={colors.grey} />,
    content: close => (
      <ExchangeForm
        week={week}
        onConfirm={async (exchange_date, exchange_num) => {
          const choice = { exchange_date, exchange_num };
          if (await isSure(choice)) close(choice);
        }}
      />
    ),
  });

const isOpen = ({ is_show }: ExchangeDay) => Boolean(Number(is_show));
const leftOn = ({ allow_change }: ExchangeDay) => Math.max(0, Number(allow_change) || 0);

interface FormProps {
  week: ExchangeWeek;
  onConfirm: (date: string, count: number) => void;
}

function ExchangeForm({
  week: { peroid_date, surplus_num = 0, calender_list: days = [] },
  onConfirm,
}: FormProps) {
  const [place, choose] = useState(() => days.findIndex(isOpen));
  const [count, setCount] = useState(0);
  const day: ExchangeDay = days[place] ?? {};
  if (days.length === 0) return <View />;
  return (
    <View style={styles.form}>
      <Text style={styles.period}>{peroid_date}</Text>
      <View style={styles.week}>
        {days.map((each, index) => (
          <Day
            // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place
            key={index}
            weekday={weekdays[index]}
            day={each}
            isChosen={index === place}
            onPress={() => {
              choose(index);
              if (index !== place) setCount(0);
            }}
          />
        ))}
      </View>
      <Text style={styles.surplus}>{`${surplusName()}：${surplus_num}`}</Text>
      <View style={styles.row}>
        <Text style={styles.label}>选择数量</Text>
        <View style={styles.stepper}>
          <StepperOld value={count} min={0} max={leftOn(day)} onChange={setCount} />
        </View>
        <Button
          type="primary"
          height={36}
          disabled={count === 0}
          style={styles.button}
          onPress={() => onConfirm(day.date ?? '', count)}
        >
          兑换
        </Button>
      </View>
    </View>
  );
}

interface DayProps {
  weekday?: string;
  day: ExchangeDay;
  isChosen: boolean;
  onPress: () => void;
}

function Day({ weekday, day, isChosen, onPress }: DayProps) {
  const { date = '', changed_num = 0 } = day;
  return (
    <View style={styles.day}>
      <Text style={styles.weekday}>{weekday}</Text>
      <TouchableOpacity
        disabled={!isOpen(day)}
        accessibilityRole="button"
        accessibilityLabel={date}
        style={[styles.cell, isChosen && styles.chosen, !isOpen(day) && styles.closed]}
        onPress={onPress}
      >
        <Text style={styles.number}>{date.split('-').at(-1)}</Text>
        <Text style={styles.note}>{isChosen ? `可兑${leftOn(day)}` : `已兑${changed_num}`}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingBottom: Math.max(24, bottomHeight) },
  period: { paddingVertical: 12, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: colors.ink },
  week: { flexDirection: 'row', paddingHorizontal: 8 },
  day: { flex: 1, alignItems: 'center', gap: 8 },
  weekday: { fontSize: 12, color: colors.grey },
  cell: {
    width: '94%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: 'transparent',
  },
  chosen: { borderColor: colors.blue, backgroundColor: '#EAF1FE' },
  closed: { opacity: 0.4 },
  number: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 10, color: colors.blue },
  surplus: {
    marginVertical: 16,
    paddingVertical: 8,
    fontSize: 12,
    textAlign: 'center',
    color: colors.orange,
    backgroundColor: '#FFF7EB',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  label: { fontSize: 14, color: colors.ink },
  stepper: { width: 120, height: 32 },
  button: { marginLeft: 'auto', paddingHorizontal: 20 },
});
