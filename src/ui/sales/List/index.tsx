/*
 * Stacks an optional header over a body of rows and carries the row component along as List.Item.
 * Text headers get the themed style, while elements are drawn as they are.
 */
import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, Text, View, type ViewProps, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { useStyles } from '../../common/theme/plainStyles';
import { Item } from './Item';
import { createStyles, type ListStyles } from './styles';

interface ListProps extends ViewProps {
  renderHeader?: string | ReactElement;
  bodyStyle?: StyleProp<ViewStyle>;
  styles?: ListStyles;
}

/** Rows under a common header. */
function Rows({ renderHeader, bodyStyle, styles: overrides, children, ...rest }: ListProps) {
  // These overrides reach the header and body only; each Item takes its own styles property.
  const styles = useStyles(createStyles, overrides);
  return (
    <View {...rest}>
      {isValidElement(renderHeader) ? (
        <View>{renderHeader}</View>
      ) : (
        !isEmpty(renderHeader) && <Text style={styles.header}>{renderHeader}</Text>
      )}
      <View style={[styles.body, bodyStyle]}>{children}</View>
    </View>
  );
}

export const List = Object.assign(Rows, { Item });
