import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Whether a call got through. */
export const CallStatus = { failed: 0, connected: 1 } as const;
export type CallStatus = (typeof CallStatus)[keyof typeof CallStatus];

const results = [
  { value: CallStatus.connected, title: '已接通', chosenIcon: 'icon/tel_status_s' },
  { value: CallStatus.failed, title: '未接通', chosenIcon: 'icon/tel_status_gray' },
];

interface Props {
  value: CallStatus | undefined;
  onChange: (value: CallStatus) => void;
}

/** Asks whether a call got through. */
export const CallResults = ({ value: chosen, onChange }: Props) => (
  <View style={styles.row}>
    {results.map(({ value, title, chosenIcon }) => {
      const isChosen = value === chosen;
      return (
        <TouchableOpacity
          key={value}
          accessibilityRole="radio"
          aria-checked={isChosen}
          style={styles.result}
          onPress={() => onChange(value)}
        >
          <StaticIcon icon={isChosen ? chosenIcon : 'icon/tel_status'} size={28} />
          <Text style={[styles.title, isChosen && styles.chosen]}>{title}</Text>
        </TouchableOpacity>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 84 },
  result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  title: { fontSize: 14, color: colors.grey },
  chosen: { color: colors.ink },
});
