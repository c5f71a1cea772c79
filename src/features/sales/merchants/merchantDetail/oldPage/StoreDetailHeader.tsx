import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { showCopySheet } from '#/ui/sales/cards/StoreCardItem/showCopySheet';
import type { MenuOption } from '#/ui/sales/Menu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { useDetailPage } from '../detailPage';
import { MenuCapsule } from '../shared/MenuCapsule';
import { useMerchant } from '../shared/merchants';
import { MerchantName } from './MerchantName';

const clicks = salesClickIds.StoreDetail;

/** Icons of the merchant's grades. */
const levelIcons = ['bronze_vip', 'bronze_vip', 'silver_vip', 'gold_vip', 'platinum_vip', 'diamonds_vip'];

interface Props {
  tools: readonly MenuOption[];
  onClose: () => void;
}

/** Who the merchant is, what can be done with him, and the way out. */
export const StoreDetailHeader = observer(({ tools, onClose }: Props) => {
  const { info } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const level = info.gradeName && levelIcons[Number(info.grade_id)];
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.title}
          onPress={() => {
            clickCommon(clicks.title);
            onPressActions(isYes(info.is_new_submit) ? 'ViewNewStoreInfo' : 'ViewStoreInfo');
          }}
          onLongPress={() => info.comp_name && showCopySheet(info)}
        >
          <MerchantName name={info.comp_name} isIncomplete={info.company_mainType?.length === 0} />
        </TouchableOpacity>
        <MenuCapsule
          option={tools}
          onTouchMenu={() => clickCommon(clicks.topRightOption)}
          onClose={() => {
            clickCommon(clicks.close);
            onClose();
          }}
        />
      </View>
      <View style={styles.row}>
        <Text style={styles.id}>{info.comp_id}</Text>
        {level && <StaticIcon icon={`icon/${level}`} style={styles.level} />}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
  id: { fontSize: 12, color: colors.white },
  level: { width: 52, height: 16 },
});
