import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../common/theme/plainTheme';
import { ImageIcon } from '../ImageIcon';

interface CheckableProps {
  checked?: boolean;
  checkedType?: 'default' | 'important';
  /** Of the mark. */
  size?: 'lg' | 'sm';
  disabled?: boolean;
}

const triangleColors = { default: theme.$global_base_3, important: theme.$global_important };

/** Draws a component with a tick in its corner while it is checked. */
export const checkable =
  <Props extends object>(Component: ComponentType<Props>) =>
  (props: Props & CheckableProps) => {
    const { checked, checkedType = 'default', size = 'lg', disabled = false } = props;
    const mark = marks[size];
    const color = disabled ? theme.$fill_disabled : triangleColors[checkedType];
    return (
      <View style={styles.box}>
        <Component {...props} />
        {(checked || disabled) && (
          <View
            pointerEvents="none"
            style={[
              styles.triangle,
              { borderWidth: mark.border, borderRightColor: color, borderBottomColor: color },
            ]}
          >
            <ImageIcon icon="/icon/new/icon_white_checked" style={[styles.tick, mark.tick]} />
          </View>
        )}
      </View>
    );
  };

const marks = {
  lg: { border: 14, tick: { width: 15, height: 9, right: -13, bottom: -10 } },
  sm: { border: 8, tick: { width: 8, height: 8, right: -7, bottom: -7 } },
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  triangle: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 0,
    height: 0,
    borderTopColor: 'transparent',
    borderLeftColor: 'transparent',
  },
  tick: { position: 'absolute' },
});
