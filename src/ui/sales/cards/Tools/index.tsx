/*
 * Lays out tools in a grid, each a picture with a badge and a name under it. Tools hands its
 * layout props to Grid and draws each entry as a ToolItem inside a GuideWrapper, which gets the
 * tool's jump_content as its key. Overrides of the styles pass through Tools untouched and are
 * merged with the defaults in each ToolItem.
 */
import type { StyleProp } from 'react-native';
import { CardImage } from '#/ui/common/cards/CardImage';
import { CountBadge } from '#/ui/common/display/CountBadge';
import { GuideWrapper } from '#/ui/common/guide/GuideWrapper';
import { Grid, type GridProps } from '#/ui/common/layout/Grid';
import { CStyleSheet, FittingText, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ImageStyle, ViewStyle } from '#/ui/common/theme/resolve';

export interface ToolItemData {
  image?: string;
  text?: string;
  /** How much waits there. */
  value?: number | string;
  jump_content?: string;
}

interface ToolLook {
  /**
   * Tied to the keys of the defaults, so an override needs an entry there, even an empty one like
   * dotStyle.
   */
  styles?: StyleOverrides<typeof defaults>;
}

interface ToolItemProps extends ToolLook {
  data: ToolItemData;
  /** A dot in place of the number. */
  showWithoutValueText?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A picture with its name, and how much waits behind it. */
export function ToolItem({ data, showWithoutValueText, style, styles: overrides }: ToolItemProps) {
  const styles = useStyles(defaults, overrides);
  return (
    <View style={[styles.wrap, style]}>
      <View>
        <CardImage uri={data.image} resizeMode="contain" style={styles.image as ImageStyle} />
        <CountBadge
          value={data.value}
          showWithoutValueText={showWithoutValueText}
          style={styles.dotWrap}
          dotWrap={[showWithoutValueText && own.dot, styles.dotStyle]}
        />
      </View>
      {data.text && <FittingText style={styles.text}>{data.text}</FittingText>}
    </View>
  );
}

/**
 * Callers can't pass renderItem, and Tools also sets it after spreading the grid's props. The two
 * spaces stand before the spread, so callers can replace them. Here showWithoutValueText is asked
 * for each index, while ToolItem takes a plain boolean.
 */
interface ToolsProps<Tool extends ToolItemData> extends Omit<GridProps<Tool>, 'renderItem'>, ToolLook {
  showWithoutValueText?: (index: number) => boolean;
}

/** A grid of tools. */
export function Tools<Tool extends ToolItemData>({
  styles,
  showWithoutValueText,
  ...grid
}: ToolsProps<Tool>) {
  return (
    <Grid
      verticalSpace={16}
      horizontalSpace={2}
      {...grid}
      renderItem={(tool, index) => (
        <GuideWrapper elementType="tools-item" elementKey={tool.jump_content}>
          <ToolItem data={tool} styles={styles} showWithoutValueText={showWithoutValueText?.(index)} />
        </GuideWrapper>
      )}
    />
  );
}

/**
 * Kept out of the defaults, so no override can name it. dotStyle comes after it in the list and
 * can still change its size.
 */
const own = CStyleSheet.create({ dot: { width: 8, height: 8, borderRadius: 4 } });

/**
 * The badge is placed from the inner view around the picture, not from the whole item: 25 from the
 * left of a picture 32 wide, it covers the last 7 and rises 5 above the top. These offsets are
 * fixed, so an override with another picture size should move dotWrap as well.
 */
const defaults = CStyleSheet.create({
  wrap: { alignItems: 'center', backgroundColor: '$container_bg_color' },
  image: { width: 32, height: 32, overflow: 'hidden' },
  text: { marginTop: 12, fontSize: '$font_size_hint', color: '$text_color_sub' },
  dotWrap: { position: 'absolute', top: -5, left: 25 },
  dotStyle: {},
});
