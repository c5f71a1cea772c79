import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isYes } from '#/platform/numbers';
import { submitOnceFor } from '#/shell/common/submitOnce';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { click } from '#/telemetry/sales/tracerEvents';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { FittingText } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { FoldingCard } from '../cards/FoldingCard';
import { claimCategory } from '../claimCategory';
import { useDetailPage } from '../detailPage';
import { useAsked, useMerchant } from '../shared/merchants';
import type { CategoryNeedBlock } from '../shared/records';

const clicks = salesClickIds.StoreDetail;
const claimOnce = submitOnceFor((merchant, need) => `${merchant.companyId} ${need.id}`, claimCategory);

/** Who looks after a need. Nobody does while there is neither a text nor an owner's name. */
function ownerOf({ is_owner, owner_info }: CategoryNeedBlock) {
  const name = owner_info?.bd_name;
  if (!name) return undefined;
  return isYes(is_owner)
    ? { text: '我负责的', color: colors.blue }
    : { text: `${name}负责`, color: colors.darkGrey };
}

function chargeType({ is_owner, owner_info }: CategoryNeedBlock) {
  if (isYes(is_owner)) return '我负责的';
  return owner_info && !owner_info.bd_name ? '待捡取' : '他人负责';
}

interface ItemProps {
  need: CategoryNeedBlock;
  onPressTitle: () => void;
  onClaim: () => void;
}

function Item({ need, onPressTitle, onClaim }: ItemProps) {
  const owner = ownerOf(need);
  const canClaim = !owner && !sessionInfo.app.isManager;
  return (
    <View style={styles.tile}>
      <TouchableOpacity style={styles.need} onPress={onPressTitle}>
        <View style={styles.name}>
          <Text style={[styles.bold, styles.shrinking]} numberOfLines={1}>
            {need.name}
          </Text>
          <CommonIcon name="ic_arrow_right" size={10} color={colors.ink} />
        </View>
        <FittingText style={styles.bold}>{need.today_order_amount}</FittingText>
        <Text style={styles.label}>今日下单额</Text>
      </TouchableOpacity>
      {canClaim ? (
        <TouchableOpacity accessibilityRole="button" style={styles.claim} onPress={onClaim}>
          <Text style={styles.claimText}>捡取</Text>
        </TouchableOpacity>
      ) : (
        <Text style={[styles.owner, owner && { color: owner.color }]} numberOfLines={1}>
          {owner?.text ?? '待捡取'}
        </Text>
      )}
      {isYes(need.is_soon_fall) && (
        <View style={styles.ribbon}>
          <Text style={styles.ribbonText}>预警</Text>
        </View>
      )}
    </View>
  );
}

/** What the merchant needs by category, and who looks after each need. */
export const CategorySpread = observer(() => {
  const merchant = useMerchant();
  useAsked(merchant.categorySpread);
  const { onPressActions } = useDetailPage();
  const { clickVirtual } = usePageMoves();
  const { is_show, need_data_block_list: needs } = merchant.categorySpread.value ?? {};
  if (!needs || !isYes(is_show)) return null;

  const open = (need: CategoryNeedBlock) => {
    click(clicks.categorySpreadClick, {
      button_name: need.name,
      charge_type: chargeType(need),
      gmv_today: need.today_order_amount,
      is_reminder: need.is_soon_fall,
    });
    onPressActions('ViewOrderCalender', { companyId: merchant.companyId, needId: need.id });
  };
  const claim = (need: CategoryNeedBlock) => {
    click(clicks.categorySpreadGet, { crm_class_name: need.name, gmv_today: need.today_order_amount });
    claimOnce(merchant, need, clickVirtual);
  };

  return (
    <FoldingCard
      title="品类需求分布"
      onFold={isOpen => click(clicks.categorySpreadOpen, { button_name: isOpen ? '展开' : '收起' })}
    >
      <View style={styles.grid}>
        {needs.map(need => (
          <Item key={need.id} need={need} onPressTitle={() => open(need)} onClaim={() => claim(need)} />
        ))}
      </View>
    </FoldingCard>
  );
});

const GAP = 8;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingHorizontal: 16, paddingBottom: 16 },
  tile: {
    width: Math.floor((deviceWidth - 32 - 2 * GAP) / 3),
    minHeight: (114 * deviceWidth) / 375,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: colors.ground,
  },
  need: { alignSelf: 'stretch', alignItems: 'center', gap: 4, paddingHorizontal: 8 },
  name: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  shrinking: { flexShrink: 1 },
  bold: { maxWidth: '100%', fontSize: 14, fontWeight: 'bold', color: colors.ink },
  label: { fontSize: 10, color: colors.darkGrey },
  claim: {
    width: 56,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.blue,
  },
  claimText: { fontSize: 12, color: colors.white },
  owner: { fontSize: 12, lineHeight: 28, color: colors.darkGrey },
  ribbon: {
    position: 'absolute',
    top: 2,
    right: -18,
    width: 56,
    alignItems: 'center',
    backgroundColor: colors.orange,
    transform: [{ rotate: '45deg' }],
  },
  ribbonText: { fontSize: 10, lineHeight: 12, fontWeight: 'bold', color: colors.white },
});
