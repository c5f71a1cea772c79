import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { EndTimeCountdown } from '../../personalPk/shared/EndTimeCountdown';

interface Props {
  /** What stands at the right of the content: a state, or what can be done. */
  right: ReactNode;
  /** Until when there is time to answer, in seconds since 1970. */
  endTime?: number | string;
  /** Under the content, at the right. */
  footer?: ReactNode;
  onPress?: () => void;
  children: ReactNode;
}

/** The white card of a team, an invitation or a challenge. */
export function CardFrame({ right, endTime, footer, onPress, children }: Props) {
  const content = (
    <>
      <View style={styles.row}>
        <View style={styles.content}>{children}</View>
        {right}
      </View>
      {endTime !== undefined && <EndTimeCountdown endTime={endTime} style={styles.footer} />}
      {footer && <View style={styles.footer}>{footer}</View>}
    </>
  );
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    // Readers of the screen find its buttons one by one.
    <TouchableOpacity accessible={false} activeOpacity={0.8} style={styles.card} onPress={onPress}>
      {content}
    </TouchableOpacity>
  );
}

export const CardButton = ({
  text,
  isQuiet,
  onPress,
}: {
  text: string;
  isQuiet?: boolean;
  onPress: () => void;
}) => (
  <Button
    size="small"
    type={isQuiet ? 'default' : 'primary'}
    style={[styles.button, isQuiet && styles.quiet]}
    onPress={onPress}
  >
    {text}
  </Button>
);

export type Reply = 'accept' | 'deny';

/** What can be done with an invitation or a challenge that waits. */
export const ReplyButtons = ({ onReply }: { onReply: (reply: Reply) => void }) => (
  <View style={styles.buttons}>
    <CardButton text="接受" onPress={() => onReply('accept')} />
    <CardButton isQuiet text="拒绝" onPress={() => onReply('deny')} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginTop: 12,
    marginHorizontal: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { flex: 1, flexDirection: 'row' },
  footer: { alignSelf: 'flex-end' },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { height: 28, minWidth: 52, paddingHorizontal: 8 },
  quiet: { backgroundColor: colors.line },
});
