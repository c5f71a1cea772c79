import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewProps,
} from 'react-native';
import { isEmpty } from '#/platform/functions';
import { TouchableWithoutFeedback } from '../../base/core/touchables';
import { useStyles } from '../../common/theme/plainStyles';
import { ImageIcon } from '../ImageIcon';
import { type RowHeight, rowHeight } from '../rowHeight';
import { createStyles, type ListStyles } from './styles';

interface BriefProps {
  /** False cuts the text to one line. */
  wrap?: boolean;
  style?: StyleProp<TextStyle>;
  styles?: ListStyles;
  children?: ReactNode;
}

/** A grey line under the content of a row. */
function Brief({ wrap, style, styles: overrides, children }: BriefProps) {
  const styles = useStyles(createStyles, overrides);
  return (
    <View style={styles.brief}>
      <Text numberOfLines={wrap === false ? 1 : undefined} style={[styles.briefText, style]}>
        {children}
      </Text>
    </View>
  );
}

interface ItemProps extends ViewProps, RowHeight {
  /** An image's address, or what stands in its place. */
  thumb?: string | ReactElement;
  /** At the right. The texts of an element with several children stand one under the other. */
  extra?: string | number | ReactElement;
  /** "right" marks a row that leads to another page. */
  arrow?: 'right' | (string & {}) | false;
  arrowSize?: 'normal' | 'small';
  /** Lets the texts of the row take several lines. */
  wrap?: boolean;
  multipleLine?: boolean;
  align?: 'top' | 'bottom';
  border?: boolean;
  extraTextStyle?: StyleProp<TextStyle>;
  styles?: ListStyles;
  /** Goes before `onPress`. */
  onClick?: () => void;
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
}

const places = { top: 'flex-start', bottom: 'flex-end' } as const;

/** A row of a form or a details page. */
function Row(props: ItemProps) {
  const { thumb, extra, arrow, arrowSize = 'normal', wrap = false, multipleLine = false, align } = props;
  const { border = true, height, autoHeight, extraTextStyle, styles: overrides, children, ...rest } = props;
  const { onClick, onPress, onPressIn, onPressOut, style, ...view } = rest;
  const styles = useStyles(createStyles, overrides);

  /** What the row is given, its texts drawn in the row's own style. */
  const withTexts = (nodes: ReactNode, textStyle: StyleProp<TextStyle>) =>
    Children.toArray(nodes).map((node, index) =>
      isValidElement(node) ? (
        node
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts have nothing else that tells them apart
        <Text key={index} numberOfLines={wrap ? undefined : 1} style={textStyle}>
          {node}
        </Text>
      ),
    );

  const extraTexts = isValidElement<{ children?: ReactNode }>(extra) ? extra.props.children : extra;
  const hasTexts = !isEmpty(extra) && (!isValidElement(extra) || Array.isArray(extraTexts));
  return (
    <TouchableWithoutFeedback onPress={onClick ?? onPress} onPressIn={onPressIn} onPressOut={onPressOut}>
      <View {...view} style={[styles.item, style]}>
        <View
          style={[
            styles.line,
            !border && own.noBorder,
            multipleLine && [styles.multipleLine, align && { alignItems: places[align] }],
            rowHeight({ height, autoHeight }),
          ]}
        >
          {typeof thumb === 'string' && thumb ? (
            <Image
              source={{ uri: thumb }}
              style={[styles.thumb, multipleLine && styles.multipleThumb] as StyleProp<ImageStyle>}
            />
          ) : (
            thumb
          )}
          <View style={[styles.columnFlex, hasTexts && own.besideText]}>
            {withTexts(children, styles.content)}
          </View>
          {hasTexts ? (
            <View style={[styles.column, own.extraText]}>
              {withTexts(extraTexts, [styles.extra, extraTextStyle])}
            </View>
          ) : (
            isValidElement(extra) && extra
          )}
          {arrow === 'right' && (
            <ImageIcon
              icon="/icon/new/icon_grey_arrow_right"
              style={[styles.arrow, styles[`${arrowSize}SizeArrow`]] as StyleProp<ImageStyle>}
            />
          )}
        </View>
      </View>
    </TouchableWithoutFeedback>
  );
}

export const Item = Object.assign(Row, { Brief });

const own = StyleSheet.create({
  noBorder: { borderBottomWidth: 0 },
  // A long value gets what the label leaves, and some room beside a long label.
  besideText: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto', marginRight: 8 },
  extraText: { flexGrow: 1, flexShrink: 0, flexBasis: 0, minWidth: '30%', alignItems: 'flex-end' },
});
