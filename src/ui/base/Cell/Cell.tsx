/*
 * Draws a row with a title column and a value column, each of which can be replaced by an element,
 * or both at once by `children`. The size comes from the cell, then from the context of the group
 * around it, then falls back to small, and it sets the font size, default title width and vertical
 * padding together. Theme styles are merged with the caller's, and the order inside each style
 * array decides which of them a prop still beats.
 */
import { isValidElement, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { TouchableWithoutFeedback } from '../core/touchables';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSvgMap';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { CellContent } from './CellGroup';

/**
 * The right column starts from zero width, grows into what the title leaves and never shrinks
 * below 30% of the row; the left one may shrink, so a wide title gives way.
 */
const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.cell_padding_horizontal,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  leftWrapper: { flexShrink: 1, marginRight: theme.cell_left_margin_right },
  // A long value wraps beside the title.
  rightWrapper: {
    flexGrow: 1,
    flexShrink: 0,
    flexBasis: 0,
    minWidth: '30%',
    justifyContent: 'center',
  } satisfies ViewStyle,
  titleText: {
    color: theme.text_color,
    fontSize: theme.font_size_md,
    lineHeight: theme.font_size_md_line_height,
  },
  subTitleText: {
    color: theme.text_color_sub,
    fontSize: theme.font_size_hint,
    lineHeight: theme.font_size_hint_line_height,
  },
  valueText: { color: theme.text_color_sub, fontSize: theme.font_size_sm },
  subValueText: { color: theme.text_color_sub, fontSize: theme.font_size_hint },
});

interface CellProps {
  /** "sm" is small, any other text is large; without it the group decides. */
  size?: string;
  title?: string;
  titleNumberOfLines?: number;
  /** Titles of a fixed width let the values of neighbouring cells line up. */
  titleWidthType?: 'block' | (string & {});
  /**
   * Used only with the "block" width type; by default 86 for small cells and 98 for large ones.
   */
  titleWidth?: number;
  subTitle?: string;
  leftIcon?: IconName;
  leftIconColor?: string;
  value?: string | number;
  subValue?: string | number;
  valueAlign?: 'left' | 'right';
  rightIcon?: IconName;
  rightIconColor?: string;
  /** Draws a line under the cell, which runs from edge to edge with `fill`. */
  border?: boolean;
  /**
   * Has no effect without `border`.
   */
  fill?: boolean;
  /** These elements take the place of the title's column, of the value's column and of both. */
  titleSlot?: ReactNode;
  valueSlot?: ReactNode;
  /**
   * Only a single element counts. Text, or several children side by side, is ignored and the usual
   * columns are drawn.
   */
  children?: ReactNode;
  onPress?: () => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A row with a title on its left and a value on its right. */
export function Cell(props: CellProps) {
  const { valueAlign = 'right' } = props;
  const { groupSize } = useContext(CellContent);
  // An empty size is passed over like a missing one. A group without a size provides undefined,
  // which also ends in small: "lg" inside a "sm" group is large, and no size inside an "lg" group
  // is large too.
  const small = (props.size || groupSize || 'sm') === 'sm';
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  const isTitleFixed = (props.titleWidthType ?? 'block') === 'block';
  const below = { marginTop: theme.sub_title_top_margin };

  const title = () => {
    const width = props.titleWidth ?? (small ? 86 : 98);
    // The order matters: the fixed width comes first, so a width in the `titleText` override
    // replaces it, while the font size comes last and beats any override. The line height is the
    // same for both sizes.
    const titleStyle: StyleProp<TextStyle> = [
      isTitleFixed && { width },
      styles.titleText,
      { fontSize: small ? theme.font_size_sm : theme.font_size_md },
    ];
    return (
      <View style={own.row}>
        {props.leftIcon && (
          <Icon
            icon={props.leftIcon}
            size={theme.cell_title_icon_size}
            color={props.leftIconColor || theme.text_color_hint}
            style={own.leftIcon}
          />
        )}
        <View style={own.title}>
          <Text style={titleStyle} numberOfLines={props.titleNumberOfLines ?? 2}>
            {props.title}
          </Text>
          {props.subTitle && (
            <Text style={[below, styles.subTitleText]} numberOfLines={2}>
              {props.subTitle}
            </Text>
          )}
        </View>
      </View>
    );
  };

  // The alignment comes after the merged styles, so `valueAlign` wins over a `textAlign` in an
  // override. The sub value is tested with `isEmpty` rather than for truth, so that 0 still shows.
  const value = () => (
    <View style={[own.row, { justifyContent: valueAlign === 'left' ? 'space-between' : 'flex-end' }]}>
      <View style={own.value}>
        <Text style={[styles.valueText, { textAlign: valueAlign }]}>{props.value}</Text>
        {!isEmpty(props.subValue) && (
          <Text style={[below, styles.subValueText, { textAlign: valueAlign }]}>{props.subValue}</Text>
        )}
      </View>
      {props.rightIcon && (
        <Icon
          icon={props.rightIcon}
          size={theme.cell_value_icon_size}
          color={props.rightIconColor || theme.text_color_secondary}
          style={own.rightIcon}
        />
      )}
    </View>
  );

  // `children` win over both slots. `title` and `value` are plain functions called only when
  // needed, not components, so they must not use hooks. The border lies outside the padded row and
  // therefore repeats its horizontal padding as a margin.
  return (
    <TouchableWithoutFeedback onPress={props.onPress} testID={props.testID}>
      <View style={props.style}>
        <View
          style={[
            styles.wrapper,
            { paddingVertical: small ? theme.sm_padding_vertical : theme.lg_padding_vertical },
          ]}
        >
          {isValidElement(props.children) ? (
            props.children
          ) : (
            <>
              <View style={styles.leftWrapper}>
                {isValidElement(props.titleSlot) ? props.titleSlot : title()}
              </View>
              <View style={[styles.rightWrapper, !isTitleFixed && own.besideAnyTitle]}>
                {isValidElement(props.valueSlot) ? <View>{props.valueSlot}</View> : value()}
              </View>
            </>
          )}
        </View>
        {props.border && (
          <View
            style={{
              borderBottomWidth: 0.5,
              borderColor: theme.border_color,
              marginHorizontal: props.fill ? 0 : theme.cell_padding_horizontal,
            }}
          />
        )}
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * `besideAnyTitle` follows `rightWrapper` in the style array and replaces its zero basis and 30%
 * minimum. The value then takes its natural width up to the limit, 180 in a row 300 wide inside,
 * and since it still does not shrink, the title wraps instead.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  leftIcon: { marginRight: 4 },
  // A title of any width gives way to a value that fits into most of the row.
  besideAnyTitle: { flexBasis: 'auto', minWidth: 0, maxWidth: '60%' },
  value: { flexGrow: 1, flexShrink: 1 },
  rightIcon: { marginLeft: 4 },
});
