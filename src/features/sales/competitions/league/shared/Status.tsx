import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

type Texts = Record<string, string | undefined>;

/** How an invitation into a team stands, for who sent it and for who got it. */
export const GroupSendStatus: Texts = { 0: '待处理', 1: '对方已接受', 2: '对方已拒绝', 3: '已过期' };
const GroupReceiveStatus: Texts = { 0: '待处理', 1: '已接受', 2: '已拒绝', 3: '已过期' };

/** How a challenge stands. */
export const PKSendStatus: Texts = {
  1: '待处理',
  2: '对方已接受',
  3: '对方已拒绝',
  4: '已过期',
  5: '已撤回',
  6: '已结算',
};
const PKReceiveStatus: Texts = {
  1: '待处理',
  2: '已接受',
  3: '已拒绝',
  4: '已过期',
  5: '对方已撤回',
  6: '已结算',
};

interface Props {
  status?: number | string;
  /** Whether the user is the one who sent it. */
  isSend?: boolean;
}

/** How an invitation stands. */
export const Status = ({ status = 0, isSend = true }: Props) => (
  <StatusText text={(isSend ? GroupSendStatus : GroupReceiveStatus)[status]} step={Number(status)} />
);

/** How a challenge stands. */
export const PKStatus = ({ status = 0, isSend = true }: Props) => (
  <StatusText text={(isSend ? PKSendStatus : PKReceiveStatus)[status]} step={Number(status) - 1} />
);

/** It waits at first, and may be accepted then. */
const stepColors = [colors.orange, colors.grey];

const StatusText = ({ text, step }: { text?: string; step: number }) => (
  <Text numberOfLines={1} style={[styles.text, { color: stepColors[step] ?? colors.red }]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { alignSelf: 'flex-start', marginTop: 4, fontSize: 12 } });
