import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { useLeaveInput } from '#/shell/common/leaveInput';
import { useSubmission } from '#/shell/common/useSubmission';
import {
  ScrollView,
  Text,
  TouchableHighlight,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { pageCardHeight } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface SaveButtonProps {
  /** The button is grey and can't be pressed. */
  submitUnAvailable?: boolean;
  /** Without it there is only the grey button. */
  showBtn?: boolean;
  btnText?: string;
  btnBackColor?: string;
  /** Further presses are ignored while it runs. */
  onSubmit?: () => unknown;
}

interface Props extends SaveButtonProps {
  /** Takes the place of going back. */
  onClose?: () => void;
  /** Whether something would be lost with the page: then it asks before it is left. */
  hasInput?: boolean;
  /** A back row takes the place of the close icon. */
  noCloseBtn?: boolean;
  /** What the back row says, also where it stands beside the close icon. */
  headContent?: string;
  /** A text button at the end of the back row. */
  headRightContent?: string;
  onRightPress?: () => void;
  /** Draws what stands above the card. */
  extraTop?: () => ReactElement;
  /** How high that is. */
  extraTopHeight?: number;
  /** Leaves out the button at the bottom and its room. */
  noBtn?: boolean;
  children?: ReactNode;
}

/** A page whose form is a white card. */
export function FormCardPage({
  onClose,
  hasInput = false,
  noCloseBtn = false,
  headContent,
  headRightContent,
  onRightPress,
  extraTop,
  extraTopHeight = 0,
  noBtn = false,
  onSubmit,
  children,
  ...button
}: Props) {
  const { submit, isSent } = useSubmission(onSubmit);
  const leave = useLeaveInput(hasInput && !isSent, onClose);
  const height = extraTop ? pageCardHeight - extraTopHeight : pageCardHeight;
  return (
    <View style={styles.page}>
      <LightStatusBar />
      {extraTop?.()}
      <View style={[styles.card, { height }, extraTop && { marginTop: 6 }]}>
        {(noCloseBtn || headContent) && (
          <View style={styles.head}>
            <TouchableWithoutFeedback accessibilityRole="button" accessibilityLabel="返回" onPress={leave}>
              <View style={styles.back}>
                <StaticIcon icon="icon/iOS-arrow/arrow_light_black_large" size={20} />
                <Text numberOfLines={1} style={[styles.headText, styles.headContent]}>
                  {headContent}
                </Text>
              </View>
            </TouchableWithoutFeedback>
            {headRightContent && (
              <TouchableOpacity accessibilityRole="button" onPress={onRightPress} style={styles.headRight}>
                <Text style={styles.headText}>{headRightContent}</Text>
              </TouchableOpacity>
            )}
          </View>
        )}
        {!noCloseBtn && (
          <TouchableWithoutFeedback accessibilityRole="button" accessibilityLabel="关闭" onPress={leave}>
            <View style={styles.close}>
              <StaticIcon icon="icon/icon_dele_g" />
            </View>
          </TouchableWithoutFeedback>
        )}
        <ScrollView showsVerticalScrollIndicator={false}>
          {children}
          {!noBtn && (
            <View style={styles.footer}>
              <SaveButton {...button} onSubmit={submit} />
            </View>
          )}
        </ScrollView>
      </View>
    </View>
  );
}

function SaveButton({
  submitUnAvailable = false,
  showBtn = true,
  btnText,
  btnBackColor = colors.green,
  onSubmit,
}: SaveButtonProps) {
  if (!submitUnAvailable && !showBtn) return null;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      disabled={submitUnAvailable}
      underlayColor="#18AF78"
      onPress={onSubmit}
      style={[styles.button, { backgroundColor: submitUnAvailable ? '#E0E0E0' : btnBackColor }]}
    >
      <Text style={styles.buttonText}>{(!submitUnAvailable && btnText) || '保 存'}</Text>
    </TouchableHighlight>
  );
}

const styles = StyleSheet.create({
  // Page and card end where the window does, also above a keyboard.
  page: { ...commonStyles.tabNavigationContainer, flex: 1 },
  card: { ...commonStyles.pageCard, flexGrow: 1, flexShrink: 1, padding: 8 },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 10, padding: 12 },
  head: { flexDirection: 'row', paddingTop: 8, paddingBottom: 6 },
  back: { flex: 1, height: 20, flexDirection: 'row', alignItems: 'center' },
  headText: { fontSize: 14, lineHeight: 20, color: colors.ink },
  headContent: { flexShrink: 1, marginLeft: 8 },
  headRight: { paddingRight: 20 },
  footer: { marginTop: 38, marginBottom: 20, alignItems: 'center' },
  button: { width: '50%', padding: 12, borderRadius: 24 },
  buttonText: { fontSize: 16, textAlign: 'center', color: colors.white },
});
