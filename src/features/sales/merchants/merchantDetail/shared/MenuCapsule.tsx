import { ImageBackground, StyleSheet, View } from 'react-native';
import { imgUrl } from '#/platform/images';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { Menu, type MenuOption, type WithMenu } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';

export interface MenuCapsuleProps {
  /** What the menu offers. */
  option?: readonly MenuOption[];
  /** The menu is about to open. */
  onTouchMenu?: () => void;
  onClose?: () => void;
}

const menuStyles = {
  option: {
    optionWrapper: { height: 42, paddingVertical: 0, justifyContent: 'center' },
    optionText: { color: colors.ink },
  },
} as const;

const more = (
  <View
    accessibilityLabel="更多"
    style={{ height: 32, width: 43, alignItems: 'center', justifyContent: 'center' }}
  >
    <StaticIcon icon="icon/icon_detail_right_more" size={20} />
  </View>
);

/** The capsule with the menu and the way out. */
export const MenuCapsule = Menu(
  ({ menu, option = [], onTouchMenu, onClose }: MenuCapsuleProps & WithMenu) => (
    <ImageBackground source={{ uri: imgUrl('icon/icon_detail_right_bg') }} style={styles.capsule}>
      <View
        onStartShouldSetResponderCapture={() => {
          onTouchMenu?.();
          return false;
        }}
      >
        {menu.getMenuDecorator({ options: option, customStyles: menuStyles })(more)}
      </View>
      <IconButton
        label="关闭"
        icon="icon/icon_detail_right_close"
        size={20}
        hitSlop={0}
        style={styles.half}
        onPress={onClose}
      />
    </ImageBackground>
  ),
);

const styles = StyleSheet.create({
  capsule: {
    flexDirection: 'row',
    width: 87,
    height: 32,
    borderRadius: 16,
    overflow: 'hidden',
  },
  half: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: 'rgba(255, 255, 255, 0.5)',
  },
});
