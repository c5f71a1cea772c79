import { CStyleSheet, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';

interface Props {
  text: string;
  selected: boolean;
}

/** A row of two lists on a dark ground. */
export const DarkOption = ({ text, selected }: Props) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    <View style={[styles.line, selected && { backgroundColor: colors.green }]} />
  </View>
);

/** The same at the left: what belongs to it stands beside it. */
export const DarkMainOption = (props: Props) => (
  <View style={props.selected && { backgroundColor: '#454256' }}>
    <DarkOption {...props} />
  </View>
);

const styles = CStyleSheet.create({
  row: { height: 44, justifyContent: 'center', paddingLeft: 36, paddingRight: 8 },
  text: { fontSize: 14, color: colors.white },
  line: { position: 'absolute', left: 36, bottom: 6, width: 24, height: 2 },
});
