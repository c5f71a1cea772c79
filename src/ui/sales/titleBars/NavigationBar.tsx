import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { NavigationBarFrame, type NavigationBarFrameProps } from './NavigationBarFrame';

interface NavigationBarProps extends Omit<NavigationBarFrameProps, 'children'> {
  title?: string;
  /** Stands after the title. */
  children?: ReactNode;
}

/** The see-through bar with a white title. */
export const NavigationBar = ({ title = '', children, ...frame }: NavigationBarProps) => (
  <NavigationBarFrame {...frame}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {children}
  </NavigationBarFrame>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontSize: 18, textAlign: 'center', color: colors.white },
});
