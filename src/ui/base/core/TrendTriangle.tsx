import { StyleSheet, View } from 'react-native';

/** Stands after a figure and points up if it rose, down if it fell. */
export const TrendTriangle = ({ up, color }: { up?: boolean; color: string }) => (
  <View
    style={[
      styles.triangle,
      up ? { marginBottom: 6, borderBottomColor: color } : { marginBottom: 1, borderTopColor: color },
    ]}
  />
);

const styles = StyleSheet.create({
  triangle: { width: 0, height: 0, marginLeft: 2, borderWidth: 5, borderColor: 'transparent' },
});
