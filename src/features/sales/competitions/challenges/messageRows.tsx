import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { Countdown } from '#/ui/common/Countdown';
import { colors } from '#/ui/common/theme/colors';
import { useRemaining } from '#/ui/common/useRemaining';
import { CardButton, CardFrame, type Reply, ReplyButtons } from '../league/shared/CardFrame';
import type { Rival } from '../league/shared/records';
import { PKStatus } from '../league/shared/Status';
import { RivalInfo } from './RivalInfo';

/** As `PKSendStatus` counts. */
const PENDING = 1;
const EXPIRED = 4;

interface SendProps {
  rival: Rival;
  status?: Id;
  /** While it waits. */
  textTip?: string;
  onWithdraw: () => void;
}

/** A rival whom the user has challenged. */
export function PKMsgSend({ rival, status = PENDING, textTip = '等待对方回应', onWithdraw }: SendProps) {
  const isWaiting = Number(status) === PENDING;
  return (
    <CardFrame
      right={
        isWaiting ? <CardButton isQuiet text="撤回" onPress={onWithdraw} /> : <PKStatus status={status} />
      }
      footer={isWaiting && <Text style={styles.tip}>{textTip}</Text>}
    >
      <RivalInfo rival={rival} />
    </CardFrame>
  );
}

interface ReceiveProps {
  rival: Rival;
  status: Id;
  /** Until when the user can answer, in seconds since 1970. */
  endTime?: number;
  onReply: (reply: Reply) => void;
}

/** A rival who has challenged the user. When the time to answer is over, the row says so by itself. */
export function PKMsgReceive({ rival, status, endTime, onReply }: ReceiveProps) {
  const hasTime = useRemaining(endTime) > 0;
  const isPending = Number(status) === PENDING;
  const isOpen = isPending && hasTime;
  return (
    <CardFrame
      right={
        isOpen ? (
          <ReplyButtons onReply={onReply} />
        ) : (
          <PKStatus isSend={false} status={isPending ? EXPIRED : status} />
        )
      }
      footer={
        isOpen && (
          <View style={styles.countdown}>
            <Text style={styles.text}>倒计时</Text>
            <Countdown time={endTime} styles={countdownStyles} />
          </View>
        )
      }
    >
      <RivalInfo rival={rival} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  tip: { fontSize: 12, color: colors.red },
  countdown: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 12, color: colors.grey },
});

const countdownStyles = { seperatorText: { color: colors.grey } };
