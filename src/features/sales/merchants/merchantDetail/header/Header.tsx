import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { hasNotch, statusBarHeight } from '#/platform/screen';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { showCopySheet } from '#/ui/sales/cards/StoreCardItem/showCopySheet';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { useDetailPage } from '../detailPage';
import { MenuCapsule, type MenuCapsuleProps } from '../shared/MenuCapsule';
import type { StoreInfoRecord } from '../shared/records';

interface Props extends MenuCapsuleProps {
  info?: StoreInfoRecord['base_info'];
  /** The name was pressed. */
  onPress?: () => void;
}

/** The title bar of the new merchant page. */
export function Header({ info = {}, onPress, ...capsule }: Props) {
  const { clickCommon } = useDetailPage();
  return (
    <View style={styles.bar}>
      <LightStatusBar />
      <TouchableOpacity
        style={styles.title}
        onPress={() => {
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
      <MenuCapsule {...capsule} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Math.max(hasNotch ? 44 : 40, statusBarHeight),
    paddingBottom: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.blue,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  name: { maxWidth: deviceWidth - 140, fontSize: 18, fontWeight: 'bold', color: colors.white },
});
