import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from '../base/core/touchables';
import { type StyleOverrides, type Theme, useStyles } from '../common/theme/plainStyles';
import { ImageIcon } from './ImageIcon';

interface TabItem {
  label: string;
  value?: unknown;
  /** Names of static images: one for the checked tab, one for the others. */
  icon?: string;
  iconChecked?: string;
}

interface TabProps<Item extends TabItem> {
  items?: readonly Item[];
  /** The tab that is checked at first. */
  initIndex?: number;
  /** Told of every press, `onChange` only of those on another tab. */
  onTabClick?: (item: Item) => void;
  onChange?: (item: Item, index: number) => void;
  tabTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** They keep the bar's height until the page has its tabs. */
const noItems: readonly TabItem[] = [{ label: '' }, { label: '' }];

/** A row of tabs, which remembers the checked one. */
export function Tab<Item extends TabItem>({ initIndex = 0, ...props }: TabProps<Item>) {
  const items = props.items ?? (noItems as readonly Item[]);
  const styles = useStyles(createStyles, props.styles);
  const [checked, setChecked] = useState(initIndex);
  const press = (item: Item, index: number) => {
    props.onTabClick?.(item);
    if (index === checked) return;
    setChecked(index);
    props.onChange?.(item, index);
  };
  return (
    <View style={[styles.wrapper, props.style]}>
      {items.map((item, index) => (
        <TouchableWithoutFeedback
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat
          key={index}
          accessibilityRole="tab"
          aria-selected={index === checked}
          onPress={() => press(item, index)}
        >
          <View style={styles.tab}>
            <Text style={[styles.tabText, props.tabTextStyle, index === checked && styles.checked]}>
              {item.label}
            </Text>
            {item.icon && (
              <ImageIcon icon={index === checked ? item.iconChecked : item.icon} size={12} style={own.icon} />
            )}
          </View>
        </TouchableWithoutFeedback>
      ))}
    </View>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    wrapper: { flexDirection: 'row', alignItems: 'center', backgroundColor: theme.$fill_base },
    tab: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: 12,
    },
    tabText: { fontSize: theme.$font_size_base, fontWeight: 'bold', color: theme.$color_text_base },
    checked: { color: theme.$global_base },
  });

const own = StyleSheet.create({ icon: { marginLeft: 4 } });
