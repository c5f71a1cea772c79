/*
 * Two small rounded buttons that share a frame and a text style. Neither remembers anything: the
 * caller passes the present state and, after a press, has to pass the new one for the text to
 * change.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

interface PillProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The fixed width keeps the button's size when the icon goes and the text grows from 关注 to 已关注. A
 * missing `followed` counts as not followed.
 */
export function FollowButton({ followed, onPress, style }: PillProps & { followed?: boolean }) {
  return (
    <TouchableOpacity style={[styles.pill, { width: 60 }, style]} onPress={() => onPress?.()}>
      {!followed && (
        <CommonIcon name="ic_follow" size={13} color="$primary_color" style={{ marginRight: 2 }} />
      )}
      <Text style={styles.text}>{followed ? '已关注' : '关注'}</Text>
    </TouchableOpacity>
  );
}

/** Puts a merchant into the next visit plan, or takes him out of it; drawn only for a whole number. */
export function PlanAdd({ add, onPress, style }: PillProps & { add?: unknown }) {
  // isInteger converts nothing: 0 offers 加入计划 and 1 offers 取消计划, while '1', null and undefined
  // draw no button.
  if (!Number.isInteger(add)) return null;
  return (
    <TouchableOpacity style={[styles.pill, { paddingHorizontal: 8 }, style]} onPress={() => onPress?.()}>
      <Text style={styles.text}>{add === 1 ? '取消计划' : '加入计划'}</Text>
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  pill: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 0.5,
    borderColor: '$primary_color',
    backgroundColor: '$text_color_revert',
  },
  text: { fontSize: 12, color: '$primary_color' },
});
