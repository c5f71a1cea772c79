import { isValidElement, type ReactElement } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '../core/touchables';
import { InterfaceIcon } from '../icons/InterfaceIcon';
import { useStyle, useTheme } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { createRowStyles } from './rowStyles';

interface RowTextRecord {
  value: string;
  config?: { style?: StyleProp<TextStyle>; numberOfLine?: number };
}

interface RowContent {
  label?: string | RowTextRecord;
  description?: string | RowTextRecord;
}

interface RowPrefix extends RowContent {
  icon?: ReactElement;
}

interface ListRowProps {
  /** "lg" has larger texts on its left, "sm" less space above and below. */
  size?: string;
  /** What stands on the left and on the right. */
  prefix?: string | ReactElement | RowPrefix;
  content?: string | ReactElement | RowContent;
  clickable?: boolean;
  clickableWithArrow?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createRowStyles>>;
}

function RowText({ text, style }: { text?: string | RowTextRecord; style: StyleProp<TextStyle> }) {
  if (!text) return null;
  const { value, config }: RowTextRecord = typeof text === 'string' ? { value: text } : text;
  return (
    <Text style={[style, config?.style]} numberOfLines={config?.numberOfLine}>
      {value}
    </Text>
  );
}

function textsOf(column: ListRowProps['prefix']): RowPrefix {
  if (typeof column === 'string') return { label: column };
  return !column || isValidElement(column) ? {} : (column as RowPrefix);
}

export function ListRow(props: ListRowProps) {
  const { size, prefix, content, clickable = false, clickableWithArrow = true, onPress } = props;
  const styles = useStyle(createRowStyles, props.styles);
  const { $icon_color_sub } = useTheme();
  const left = textsOf(prefix);
  const right = textsOf(content);
  const large = size === 'lg';
  return (
    <TouchableOpacity activeOpacity={0.7} disabled={!clickable} onPress={onPress} style={props.style}>
      <View style={[styles.itemWrapper, size === 'sm' ? styles.itemWrapperSm : styles.itemWrapperLg]}>
        <View style={styles.prefixWrapper}>
          {left.icon && <View style={styles.prefixIconWrapper}>{left.icon}</View>}
          <View style={styles.prefixInnerWrapper}>
            {isValidElement(prefix) && prefix}
            <RowText
              text={left.label}
              style={[styles.prefixLabel, large ? styles.prefixLabelLg : styles.prefixLabelSm]}
            />
            <RowText
              text={left.description}
              style={[styles.prefixDes, large ? styles.prefixDesLg : styles.prefixDesSm]}
            />
          </View>
        </View>
        {prefix && content && <View style={styles.gutter} />}
        <View style={styles.contentWrapper}>
          <View style={styles.contentInnerWrapper}>
            {isValidElement(content) && content}
            <RowText text={right.label} style={styles.contentLabel} />
            <RowText text={right.description} style={styles.contentDes} />
          </View>
          {clickable && clickableWithArrow && (
            <View style={styles.rightIconWrapper}>
              <InterfaceIcon icon="icon_right_outlined" size={16} color={$icon_color_sub} />
            </View>
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
}
