import { StyleSheet, Text } from 'react-native';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { setNewText } from '#/platform/storage';
import { dayKey } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import type { TakenTarget } from '../records';
import { GrabButton } from './GrabButton';
import { grabColors, MISSED, REACHED, statusOf } from './targets';

const Answer = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <GrabButton isBright text={text} style={styles.button} onPress={onPress} />
);

const rules = [
  '规则：',
  '1. 每人每天最多领取一个目标（目标为每日GMV），领取成功后可在CRM App中查看完成进度；',
  '2. 当日完成目标后可领取66限定奖励；',
  '3. 活动奖励仅支持在活动期间领取；',
  '4. 6月6日当天增加特别奖励，根据区政权内完成任务的销售人数占比发放区政权buff积分。',
];

export const popupRules = () =>
  popupCard('活动规则', close => (
    <>
      <Text style={styles.text}>
        {
          '每天早上8点发布5个不同等级的GMV目标，每个目标限定数量。不同等级的GMV目标值对应不同奖励，参与者可自主选择目标并进行领取。\n\n'
        }
        <Text style={styles.period}>{'活动时间：6.5-6.6\n\n'}</Text>
        {rules.join('\n')}
      </Text>
      <Answer text="知道了" onPress={close} />
    </>
  ));

const results = {
  [MISSED]: {
    title: '很遗憾您未能达成目标',
    text: '别气馁，继续加油',
    buttonText: '知道了',
    take_status: '未完成',
  },
  [REACHED]: {
    title: '恭喜您达成目标',
    text: '好棒，快去领取奖励吧！',
    buttonText: '领取奖励',
    take_status: '已完成',
  },
};

interface ResultSteps {
  onShown: (take_status: string) => void;
  onButton: (take_status: string) => void;
  receive: () => void;
}

const SHOWN_ON = 'ALERT_SHOW_PERIOD';

/** Tells once a day how it went with the target. */
export async function popupResult(target: TakenTarget | undefined, steps: ResultSteps) {
  const status = statusOf(target);
  if (status !== MISSED && status !== REACHED) return;
  if (!(await setNewText(SHOWN_ON, dayKey()))) return;
  const { title, text, buttonText, take_status } = results[status];
  popupCard(title, close => (
    <>
      <Text style={styles.text}>{text}</Text>
      <Answer
        text={buttonText}
        onPress={() => {
          steps.onButton(take_status);
          if (status === REACHED) steps.receive();
          close();
        }}
      />
    </>
  ));
  steps.onShown(take_status);
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  period: { fontWeight: 'bold', color: grabColors.brown },
  button: { width: '100%', height: 44 },
});
