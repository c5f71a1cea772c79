/*
 * Draws a small line of text with a help icon, whose press can open a native dialog with the
 * message. The line itself is a button whether or not there is a message.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { FittingText } from '#/platform/ui/FittingText';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text: string;
  /** Tells when the figures are reckoned anew. */
  message?: string;
  /**
   * Runs on each press and before the dialog, so an owner that counts presses also learns of those
   * that show nothing.
   */
  onPress?: () => void;
}

/** Until when figures are up to date; a press tells when there will be new ones. */
export const UpdateLine = ({ text, message, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={10}
    style={styles.line}
    onPress={() => {
      onPress?.();
      // Without a message there is nothing to tell, and an empty dialog would come up.
      if (isEmpty(message)) return;
      nativeBridge.alert({
        title: '更新时间',
        msg: message,
        buttons: [{ name: '我知道了', key: 'confirm' }],
      });
    }}
  >
    <FittingText style={styles.text}>{text}</FittingText>
    <CommonIcon name="ic_help" size={12} color={colors.grey} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  line: { alignSelf: 'flex-start', maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1, fontSize: 12, color: colors.grey },
});
