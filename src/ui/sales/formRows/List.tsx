/*
 * Stacks the rows handed to it between an optional title and an optional footer, inside one view
 * that the caller can style.
 */
import type { ReactElement, ReactNode } from 'react';
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../../common/primitives';
import type { ViewStyle } from '../../common/theme/resolve';

interface ListProps {
  /**
   * When it is empty the whole header is left out, so that no gap of 36 stays above the rows.
   */
  title?: string;
  footer?: ReactElement;
  wrap?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section of form rows under a title. */
export const List = ({ title, footer, wrap, children }: ListProps) => (
  <View style={wrap}>
    {!isEmpty(title) && (
      <View style={styles.header}>
        <Text style={styles.title}>{title}</Text>
      </View>
    )}
    {children}
    {footer}
  </View>
);

const styles = CStyleSheet.create({
  header: { height: 36, paddingHorizontal: 16, justifyContent: 'center' },
  title: { fontSize: 12, color: '$text_color_sub' },
});
