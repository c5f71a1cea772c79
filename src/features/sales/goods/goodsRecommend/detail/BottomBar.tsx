import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isEmpty, laidOver } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { sessionInfo } from '#/shell/sales/session';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { Favourites } from '../Favourites';
import type { GoodsDetail } from '../records';
import { AdjustSheet } from './AdjustSheet';

const clicks = salesClickIds.ViewGoodDetail;

interface Props {
  goods: GoodsDetail;
  companyId: Id;
  favourites: Favourites;
  report: (click: number, params?: object) => void;
}

/** What a salesperson can do with goods for a merchant. */
export const BottomBar = observer(({ goods, companyId, favourites, report }: Props) => {
  const { goPage } = usePageMoves();
  const [isAdjusting, setAdjusting] = useState(false);
  const { button_config = {}, sku_id: skuId, is_sale_recommond } = goods;
  const isFavourite = favourites.has(goods);

  const toggle = () => {
    if (sessionInfo.app.isManager || isEmpty(is_sale_recommond)) return;
    favourites.toggle(goods, '详情', isNow => report(isNow ? clicks.collect : clicks.cancelColect));
  };
  const buttons = [
    {
      key: 'is_favorite',
      title: '收藏',
      icon: isFavourite ? 'icon/collect_s' : 'icon/collect',
      onPress: toggle,
    },
    {
      key: 'goods_feedback',
      title: '商品反馈',
      icon: 'icon/feedback',
      onPress() {
        report(clicks.feedback);
        goPage('ViewGoodFeedBack', { companyId, source: 1, skuId });
      },
    },
    {
      key: 'is_show_adjust',
      title: '商品调价',
      icon: 'icon/ajust_price',
      onPress() {
        report(clicks.ajustPrice);
        setAdjusting(true);
      },
    },
  ] as const;
  const shown = buttons.filter(({ key }) => Number(button_config[key]) === 1);
  if (shown.length === 0) return null;

  return (
    <View style={styles.bar}>
      {shown.map(({ key, title, icon, onPress }) => (
        <TouchableOpacity key={key} accessibilityRole="button" style={styles.button} onPress={onPress}>
          <StaticIcon icon={icon} size={18} />
          <Text style={[styles.title, icon === 'icon/collect_s' && styles.red]}>{title}</Text>
        </TouchableOpacity>
      ))}
      <AdjustSheet
        goods={goods}
        isOpen={isAdjusting}
        onClose={() => setAdjusting(false)}
        onChoose={item => {
          setAdjusting(false);
          report(clicks.ssuAjustPrice);
          goPage('ViewPriceAdjustEdit', {
            company_id: companyId,
            item: laidOver({ sku_img: goods.sku_img }, item),
            skuId,
          });
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingBottom: bottomHeight, backgroundColor: '#F8F8F8' },
  button: { flex: 1, height: 49, alignItems: 'center', justifyContent: 'center', gap: 4 },
  title: { fontSize: 10, color: colors.ink },
  red: { color: '#FD615A' },
});
