import type { ViewStyle } from 'react-native';
import {
  ImageBackground,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
} from 'react-native';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { GOLD } from './look';

interface Props {
  tabs: readonly { name?: string }[];
  selected: number;
  /** Isn't called for the selected one. */
  onPress: (index: number) => void;
}

interface StripProps extends Props {
  /** Begins the names of the tabs' pictures. */
  picture: string;
  tabStyle: StyleProp<ViewStyle>;
  fontSize: number;
  hitSlop?: number;
}

const Strip = ({ tabs, selected, onPress, picture, tabStyle, fontSize, hitSlop }: StripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.tabs}
  >
    {tabs.map(({ name }, index) => {
      const isSelected = index === selected;
      return (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
          key={index}
          accessibilityRole="tab"
          aria-selected={isSelected}
          disabled={isSelected}
          hitSlop={hitSlop}
          onPress={() => onPress(index)}
        >
          <ImageBackground
            source={{ uri: getImageUrl(`${picture}_${isSelected ? 'selected' : 'unselected'}`) }}
            resizeMode="stretch"
            style={[styles.tab, tabStyle]}
          >
            <Text numberOfLines={1} style={{ fontSize, color: isSelected ? colors.black : GOLD }}>
              {name}
            </Text>
          </ImageBackground>
        </TouchableOpacity>
      );
    })}
  </ScrollView>
);

/** The months of the contest. */
export const MonthTab = (props: Props) => (
  <Strip {...props} picture="icon/bba_btn" tabStyle={styles.month} fontSize={10} hitSlop={10} />
);

/** What the page can tell of. Up to two share its width; more scroll. */
export const GrowDimension = (props: Props) => {
  const width = props.tabs.length > 2 ? (DEVICE_WIDTH - 58) / 3 : (DEVICE_WIDTH - 62) / 2;
  if (props.tabs.length === 0) return null;
  return <Strip {...props} picture="icon/bba_btn_cate" tabStyle={{ height: 34, width }} fontSize={14} />;
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tabs: { gap: 10, paddingHorizontal: 24 },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  month: { height: 18, minWidth: 48 },
});
