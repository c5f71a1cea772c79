/*
 * Draws the title bar, with the merchant's name on the left and a capsule with a menu and a close
 * button on the right. Menu wraps the capsule and passes a menu object in; Header takes out the
 * props it needs itself and hands the rest on to the capsule. Presses on the name are traced
 * through the page's context, so the bar belongs below its provider.
 */
import type { ReactElement } from 'react';
import { ImageBackground, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { showCopySheet } from '#/common-components/cards/StoreCardItem';
import { deviceWidth } from '#/common-components/sales/palette';
import { StaticIcon } from '#/common-components/sales/StaticIcon';
import { Menu, type MenuOption, type WithMenu } from '#/facade/Menu';
import { isEmpty } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { hasNotch } from '#/platform/screen';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { useDetailPage } from '../detailPage';
import type { StoreInfoRecord } from '../shared/records';

/**
 * The menu object that WithMenu stands for is supplied by the Menu wrapper, not by whoever draws
 * the capsule.
 */
interface CapsuleProps extends WithMenu {
  /** What the menu offers. */
  option?: readonly MenuOption[];
  onClose?: () => void;
}

const menuStyles = {
  option: {
    optionWrapper: { height: 42, paddingVertical: 0, justifyContent: 'center' },
    optionText: { color: '#333333' },
  },
} as const;

/**
 * The trigger that the menu's decorator wraps. It depends on no props, so a single element made
 * once serves each draw.
 */
const more = (
  <View
    accessibilityLabel="更多"
    style={{ height: 32, width: 43, alignItems: 'center', justifyContent: 'center' }}
  >
    <StaticIcon icon="icon/icon_detail_right_more" size={20} />
  </View>
);

/** The capsule with the menu and the way out. */
const RightComponent = Menu(
  ({ menu, option = [], onClose }: CapsuleProps): ReactElement => (
    <ImageBackground source={{ uri: imgUrl('icon/icon_detail_right_bg') }} style={styles.capsule}>
      {menu.getMenuDecorator({ options: option, customStyles: menuStyles })(more)}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭"
        style={styles.half}
        onPress={onClose}
      >
        <StaticIcon icon="icon/icon_detail_right_close" size={20} />
      </TouchableOpacity>
    </ImageBackground>
  ),
);

/**
 * Leaves out what WithMenu adds, so that callers are not asked for a menu object that the wrapper
 * supplies.
 */
interface Props extends Omit<CapsuleProps, keyof WithMenu> {
  info?: StoreInfoRecord['base_info'];
  /** The name was pressed. */
  onPress?: () => void;
}

/** The title bar of the new merchant page. */
export function Header({ info = {}, onPress, ...capsule }: Props) {
  const { clickCommon } = useDetailPage();
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        style={styles.title}
        onPress={() => {
          // May be missing; the click is traced all the same.
          onPress?.();
          clickCommon(salesClickIds.ViewNewStoreDetail.storeName);
        }}
        onLongPress={() => !isEmpty(info.company_id) && showCopySheet(info)}
      >
        <Text style={styles.name} numberOfLines={1}>
          {info.company_name}
        </Text>
        {Boolean(info.company_name) && <StaticIcon icon="icon/iOS-arrow/arrow_right_white_large" />}
      </TouchableOpacity>
      <RightComponent {...capsule} />
    </View>
  );
}

/**
 * The capsule is 87 wide: the trigger has 43, and the close button stretches over the remaining
 * 44. The name may take the window less 140. Padding (32) and capsule (87) use 119 of these, which
 * leaves 21 for the arrow, so a long name is cut rather than pushing the capsule out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: hasNotch ? 44 : 40,
    paddingBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: '#3072F6',
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { maxWidth: deviceWidth - 140, fontSize: 18, fontWeight: 'bold', color: '#FFFFFF' },
  capsule: {
    flexDirection: 'row',
    width: 87,
    height: 32,
    borderRadius: 16,
    overflow: 'hidden',
  },
  half: { flex: 1, height: 32, alignItems: 'center', justifyContent: 'center' },
});
