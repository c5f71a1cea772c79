import { StyleSheet, Text } from 'react-native';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { NO_POSITION } from '../shared/form/position';

interface Props {
  /** Where the manager is, in words. */
  address?: string;
  /** The service may have got the wrong place. */
  isDoubted?: boolean;
  onLocate: () => void;
}

/** Today, and where the manager is; a press looks there again. */
export const WhenAndWhere = ({ address, isDoubted, onLocate }: Props) => (
  <>
    <Text style={styles.day}>{`今天 ${dayText()}`}</Text>
    <Text
      accessibilityRole="button"
      style={[styles.address, address === NO_POSITION && styles.wrong]}
      onPress={onLocate}
    >
      {address}
      {isDoubted && <Text style={styles.wrong}>{'\n定位不准吗？如不准请点击刷新 '}</Text>}
    </Text>
  </>
);

const styles = StyleSheet.create({
  day: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  address: { minHeight: 32, paddingVertical: 6, fontSize: 12, lineHeight: 18, color: colors.grey },
  wrong: { color: '#FF4E4E' },
});
