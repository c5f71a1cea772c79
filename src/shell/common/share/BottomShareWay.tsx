import { imgUrl } from '#/platform/images';
import { bottomHeight } from '#/platform/screen';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import {
  CStyleSheet,
  FastImage,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';

export interface ShareItem {
  name: string;
  /** The name of the icon's static image. */
  img: string;
  /** The channel that `shareImg` shares to. */
  key: string;
}

interface ItemStyles {
  textItem?: StyleProp<TextStyle>;
  icon?: StyleProp<ImageStyle>;
}

interface ItemProps {
  icon?: string;
  lable?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: ItemStyles;
}

export function Item({ icon = '', lable = '', onPress, style, styles: overrides = {} }: ItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.item, style]} onPress={onPress}>
      <FastImage style={[styles.icon, overrides.icon]} source={{ uri: imgUrl(icon) }} />
      <Text style={[styles.label, overrides.textItem]}>{lable}</Text>
    </TouchableOpacity>
  );
}

interface BottomShareWayProps<Target extends ShareItem> {
  items?: readonly Target[];
  onPress?: (item: Target, index: number) => void;
  title?: string;
  style?: StyleProp<ViewStyle>;
  styles?: ItemStyles & { itemWrapper?: StyleProp<ViewStyle> };
}

/** The row of share targets that fills a bottom sheet. */
export function BottomShareWay<Target extends ShareItem>(props: BottomShareWayProps<Target>) {
  const { items = [], onPress, title, style, styles: { itemWrapper, ...itemStyles } = {} } = props;
  return (
    <View style={[styles.panel, style]}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.row}>
        {items.map((item, index) => (
          <Item
            key={item.key}
            icon={item.img}
            lable={item.name}
            style={itemWrapper}
            styles={itemStyles}
            onPress={() => onPress?.(item, index)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = CStyleSheet.create({
  panel: { paddingBottom: bottomHeight, backgroundColor: colors.white },
  title: { margin: 12, fontSize: 14, textAlign: 'center', color: '$text_color_sub' },
  row: { height: 128, flexGrow: 0 },
  item: { width: DEVICE_WIDTH / 3, height: 128, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 60, height: 60, marginBottom: 8, borderRadius: 30 },
  label: { fontSize: 12, color: '$text_color' },
});
