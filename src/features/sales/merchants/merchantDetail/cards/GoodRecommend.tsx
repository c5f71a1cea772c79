import { useState } from 'react';
import { ImageBackground, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { blockOperations } from '#/features/sales/blocks/operations';
import { listOf } from '#/platform/functions';
import { imgUrl } from '#/platform/images';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { Buttons } from './Buttons';
import { CardHeader } from './CardHeader';
import { demandOperations } from './operations';
import type { DemandGoods } from './records';
import { cardStyles } from './styles';

const { getRecommondTopMenu } = callsOf(blockOperations);
const { getRecommondTop3Item } = callsOf(demandOperations);
const clicks = salesClickIds.ViewNewStoreDetail;

interface GoodsStripProps {
  goods: readonly DemandGoods[];
  onPress: (item: DemandGoods) => void;
}

const RecommandList = ({ goods, onPress }: GoodsStripProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
    {goods.map(item => (
      <TouchableOpacity key={item.sku_id} style={styles.tile} onPress={() => onPress(item)}>
        <ImageBackground source={{ uri: imgUrl('icon/icon_store_placeholder') }} style={styles.picture}>
          {Boolean(item.sku_img) && <StoredPicture name={item.sku_img} size={104} resizeMode="cover" />}
          <StaticIcon icon="icon/icon_store_new" style={styles.badge} />
        </ImageBackground>
        <Text style={styles.name} numberOfLines={2}>
          {item.sku_name}
        </Text>
      </TouchableOpacity>
    ))}
  </ScrollView>
);

const nothing = <EmptyPlaceholder tip="暂无商品数据" centerY style={cardStyles.empty} />;

/** Goods that the merchant may need, by categories. */
export function GoodRecommend() {
  const { companyId } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const [chosen, choose] = useState(0);
  const renderGoods = (goods: readonly DemandGoods[]) =>
    goods.length > 0 ? (
      <RecommandList
        goods={goods}
        onPress={({ sku_id: skuId }) => {
          clickCommon(clicks.demandGoods);
          onPressActions('ViewGoodDetail', { companyId, skuId });
        }}
      />
    ) : (
      nothing
    );

  return (
    <View style={cardStyles.card}>
      <CardHeader
        title="商户需求"
        desc="查看更多"
        arrow
        onPress={() => {
          clickCommon(clicks.demandMore);
          onPressActions('ViewGoodRecommend', { companyId });
        }}
      />
      <AnswerView isLasting height={60} load={() => getRecommondTopMenu().then(listOf)}>
        {menus => (
          <>
            <View style={styles.buttons}>
              <Buttons
                configs={menus.map(({ category_name_zn = '' }) => ({ label: category_name_zn }))}
                selected={chosen}
                onPress={({ label }, index) => {
                  choose(index);
                  clickCommon(clicks.demandTab, { button_name: label });
                }}
              />
            </View>
            {menus[chosen] ? (
              <AnswerView
                height={104}
                load={top_category_name_en =>
                  getRecommondTop3Item({ company_id: companyId, top_category_name_en })
                }
                choice={menus[chosen].category_name_en}
              >
                {renderGoods}
              </AnswerView>
            ) : (
              nothing
            )}
          </>
        )}
      </AnswerView>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { marginHorizontal: 14 },
  strip: { gap: 8, padding: 16 },
  tile: { width: 104 },
  picture: { width: 104, height: 104 },
  badge: { position: 'absolute', top: 0, left: 0, width: 35, height: 16 },
  name: { marginTop: 6, fontSize: 12, lineHeight: 16, color: colors.ink },
});
