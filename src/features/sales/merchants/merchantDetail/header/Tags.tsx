import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  tags?: readonly { name?: string }[];
  onPress?: () => void;
}

/** What the merchant is labelled with. */
export function Tags({ tags = [], onPress }: Props) {
  if (tags.length === 0) return null;
  return (
    <TouchableOpacity style={styles.tags} onPress={onPress}>
      {tags.map(({ name }) => (
        <Text key={name} style={styles.tag}>
          {name}
        </Text>
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginBottom: 12 },
  tag: {
    height: 14,
    paddingHorizontal: 4,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    color: colors.white,
    backgroundColor: '#4E87F7',
  },
});
