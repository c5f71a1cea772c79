import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme/plainTheme';

interface LeftBarProps {
  /** A colour beginning with "#", or what follows "$global_" in the theme. */
  barColor?: string;
  barRadius?: boolean;
}

/** Draws a component beside a bar whose colour marks its kind or state. */
export const withLeftBar =
  <Props extends object>(Component: ComponentType<Props>) =>
  (props: Props & LeftBarProps) => {
    const { barColor = 'base', barRadius = true } = props;
    const named = theme[`$global_${barColor}` as keyof typeof theme] as string | undefined;
    const backgroundColor = barColor.startsWith('#') ? barColor : named;
    return (
      <View style={styles.wrapper}>
        <View style={[styles.leftBar, barRadius && styles.round, { backgroundColor }]} />
        <View style={styles.content}>
          <Component {...props} />
        </View>
      </View>
    );
  };

const styles = StyleSheet.create({
  wrapper: { flexDirection: 'row' },
  leftBar: { minWidth: 6 },
  round: { borderTopLeftRadius: theme.$radius_xs, borderBottomLeftRadius: theme.$radius_xs },
  content: { flex: 1 },
});
