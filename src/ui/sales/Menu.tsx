/*
 * Lets a page attach a small floating menu to any element. Menu hands the page a menu object,
 * whose decorator wraps a trigger in MenuAnchor. A press opens the popup, which is placed from the
 * trigger's frame and the measured size of the list. Choosing an entry closes the popup and passes
 * the entry's handler along to close.
 */
import { type ComponentType, type ReactElement, useState } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { usePopup, usePopupRoom } from '../../platform/ui/portal';
import { placeMenu } from '../base/core/anchored';
import { TouchableOpacity } from '../base/core/touchables';
import { useAnchoredMenu } from '../base/core/useAnchoredMenu';
import { usePopupLayer } from '../base/core/usePopupLayer';
import { theme } from '../common/theme/plainTheme';

export interface MenuOption {
  /**
   * Also the key of the entry, so no two options of a menu may share a text.
   */
  text: string;
  /**
   * Typed with this, so a handler receives its own option type with any fields added to it.
   */
  onSelect?: (option: this) => void;
}

interface MenuTrigger {
  accessibilityRole: 'button';
  onPress: () => void;
  children: ReactElement;
}

interface MenuConfig<Option extends MenuOption> {
  options: readonly Option[];
  customStyles?: {
    option?: {
      /** Around the list, and the box that floats. */
      optionsWrapper?: StyleProp<ViewStyle>;
      optionsContainer?: StyleProp<ViewStyle>;
      /** Each entry and its text. */
      optionWrapper?: StyleProp<ViewStyle>;
      optionText?: StyleProp<TextStyle>;
    };
  };
  touchableComponent?: {
    /** What takes the press on the trigger, such as a touchable without feedback. */
    trigger?: ComponentType<MenuTrigger>;
  };
}

function MenuAnchor<Option extends MenuOption>(props: MenuConfig<Option> & { children: ReactElement }) {
  const { options, customStyles = {}, touchableComponent, children } = props;
  const Trigger = touchableComponent?.trigger ?? TouchableOpacity;
  const { anchor, frame, visible, open, close } = useAnchoredMenu({});
  const room = usePopupRoom();
  // Zero until the box has been laid out; onLayout then stores the real size and the menu is
  // placed again with it.
  const [size, setSize] = useState({ w: 0, h: 0 });
  const custom = customStyles.option ?? {};
  // Compares the middle of the trigger with the middle of the room. In a room 400 wide, a trigger
  // at x 340 with width 24 has its middle at 352, beyond 200, so the menu takes bottomRight.
  const isOnLeft = frame.x + frame.w / 2 < room.width / 2;
  // maxHeight goes last in the styles of the box, so optionsContainer can't lift the limit; longer
  // lists scroll inside it.
  const { maxHeight, style } = placeMenu(isOnLeft ? 'bottomLeft' : 'bottomRight', frame, size, {
    gap: 6,
    ...room,
  });
  const layer = usePopupLayer({
    visible,
    duration: 200,
    // Calls close without arguments, because close takes a callback and nothing from the layer
    // should be taken for one.
    onClose: () => close(),
    contentStyle: style,
    children: (
      <View
        style={[styles.container, custom.optionsContainer, { maxHeight }]}
        onLayout={({ nativeEvent: { layout } }) => setSize({ w: layout.width, h: layout.height })}
      >
        <ScrollView style={custom.optionsWrapper}>
          {options.map(option => (
            <TouchableOpacity
              key={option.text}
              accessibilityRole="button"
              style={[styles.option, custom.optionWrapper]}
              onPress={() => close(() => option.onSelect?.(option))}
            >
              <Text style={[styles.text, custom.optionText]}>{option.text}</Text>
            </TouchableOpacity>
          ))}
        </ScrollView>
      </View>
    ),
  });
  usePopup(layer);
  return (
    <View ref={anchor} collapsable={false}>
      <Trigger accessibilityRole="button" onPress={open}>
        {/* A touchable without feedback listens on its child. */}
        <View>
          <View pointerEvents="none">{children}</View>
        </View>
      </Trigger>
    </View>
  );
}

/**
 * One object shared by all pages, as it keeps no state; each MenuAnchor holds its own. With no
 * options the trigger comes back unwrapped, so a press on it opens nothing.
 */
const menu = {
  /** Gives a function that makes an element of the page open a small menu. */
  getMenuDecorator:
    <Option extends MenuOption>(config: MenuConfig<Option>) =>
    (trigger: ReactElement) =>
      config.options.length > 0 ? <MenuAnchor {...config}>{trigger}</MenuAnchor> : trigger,
};

/**
 * The props a page must accept to be wrapped by Menu, which supplies menu itself and takes it out
 * of the props that callers pass.
 */
export interface WithMenu {
  menu: typeof menu;
}

/** Hands a page `menu`, with which it puts small menus on its icons. */
export const Menu =
  <Props extends WithMenu>(Page: ComponentType<Props>) =>
  (props: Omit<Props, keyof WithMenu>) => <Page {...({ ...props, menu } as Props)} />;

const styles = StyleSheet.create({
  container: {
    paddingVertical: 4,
    borderRadius: theme.$radius_md,
    backgroundColor: theme.$fill_base,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  option: { minWidth: 88, paddingVertical: 12, paddingHorizontal: 16 },
  text: { fontSize: theme.$font_size_base, color: theme.$color_text_base, textAlign: 'center' },
});
