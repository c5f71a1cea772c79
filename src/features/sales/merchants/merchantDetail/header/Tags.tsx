import { StyleSheet, TouchableOpacity } from 'react-native';
import { SmallTag } from '../../../blocks/SmallTag';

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
        <SmallTag key={name} ground="#4E87F7" text={name} style={styles.tag} />
      ))}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // The chips are too low for a finger: the room below them can be pressed, too.
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, paddingBottom: 12 },
  tag: { lineHeight: 14 },
});
