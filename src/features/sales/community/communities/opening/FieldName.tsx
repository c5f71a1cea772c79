import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  name: string;
  required: boolean;
}

/** Names take the same room, so that what is typed beside them lines up. */
export const FieldName = ({ name, required }: Props) => (
  <Text allowFontScaling={false} style={styles.name}>
    {required && <Text style={styles.star}>*</Text>}
    {name}
  </Text>
);

const styles = StyleSheet.create({
  name: { width: 72, fontSize: 14, color: colors.ink },
  star: { color: colors.vermilion },
});
