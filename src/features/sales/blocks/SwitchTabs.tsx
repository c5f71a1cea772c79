import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { TouchTick } from '#/ui/sales/TouchTick';

interface Props<Key extends string | number> {
  tabs?: readonly { key: Key; title: string }[];
  activeKey?: Key;
  /** Also hears of presses on the active tab. */
  onClick: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
  switchStyle?: StyleProp<ViewStyle>;
  activeSwitchStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
}

/** A small switch between a few choices, in the shape of a pill. */
export const SwitchTabs = <Key extends string | number>({ tabs = [], activeKey, ...props }: Props<Key>) => (
  <View style={[styles.row, props.style]}>
    {tabs.map(({ key, title }, itemIndex) => {
      const isActive = key === activeKey;
      return (
        <TouchTick
          key={key}
          tickModule="switch.0"
          tickParam={{ itemKey: key, itemIndex, itemName: title }}
          accessibilityRole="tab"
          aria-selected={isActive}
          hitSlop={8}
          style={[styles.tab, isActive ? [styles.activeTab, props.activeSwitchStyle] : props.switchStyle]}
          onPress={() => props.onClick(key)}
        >
          <Text
            style={[styles.text, isActive ? [styles.activeText, props.activeTextStyle] : props.textStyle]}
          >
            {title}
          </Text>
        </TouchTick>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 14, backgroundColor: '#EBEBEB' },
  tab: { height: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 14 },
  activeTab: { backgroundColor: colors.green },
  text: { fontSize: 12, textAlign: 'center', color: colors.ink },
  activeText: { color: colors.white },
});
