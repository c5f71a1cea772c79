import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { RecommendItem, Subtitle } from '#/features/sales/blocks/goods/RecommendItem';
import { blockOperations } from '#/features/sales/blocks/operations';
import { listOf } from '#/platform/functions';
import { isYes } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { GHScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { CardHeader } from '../cards/CardHeader';
import { demandOperations } from '../cards/operations';
import type { DemandGoods } from '../cards/records';
import { cardStyles } from '../cards/styles';
import { useDetailPage } from '../detailPage';
import { useMerchant } from '../shared/merchants';
import { SelectRow } from '../shared/SelectRow';

const { getRecommondTopMenu } = callsOf(blockOperations);
const { getRecomendMenu, getRecommondTop3Item } = callsOf(demandOperations);
const clicks = salesClickIds.StoreDetail;

const SHOWN_TABS = 4;

interface ChoiceProps {
  title: string;
  names: readonly (string | undefined)[];
  onPress: () => void;
}

/** What the merchant was said to be, and the way to change it. */
const ChoiceRow = ({ title, names, onPress }: ChoiceProps) => (
  <View style={styles.choice}>
    <SelectRow title={title} value={names.length === 0 ? '去完善' : '去修改'} arrow onPress={onPress} />
    {names.length > 0 && (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {names.map(name => (
          <Text key={name} style={styles.chip}>
            {name}
          </Text>
        ))}
      </ScrollView>
    )}
  </View>
);

const nothing = <EmptyPlaceholder tip="暂无商品推荐数据" centerY style={cardStyles.empty} />;

/** Goods that the merchant may need, and what these are chosen by: his kind of kitchen and where he cooks. */
export const StoreDetailRecommendCard = observer(() => {
  const { companyId, info } = useMerchant();
  const { onPressActions, clickCommon } = useDetailPage();
  const [chosen, choose] = useState(0);
  const offer = useAnswer(() => getRecomendMenu({ company_id: companyId }));
  const { is_show, main_types = [] } = offer.value ?? {};
  const isShown = isYes(is_show);
  const menus = useAnswer(asked => (asked ? getRecommondTopMenu().then(listOf) : undefined), isShown);
  const { category_name_en: category, category_name_zn: categoryName } = menus.value?.[chosen] ?? {};
  const { sales_id: sale_id } = sessionInfo.app;
  const { manage_place } = info;

  const openAll = (click: number, params?: object) => {
    clickCommon(click, { sale_id, ...params });
    onPressActions('ViewGoodRecommend');
  };

  const failed = [offer, menus].find(answer => answer.hasFailed && !answer.isKnown);
  const isKnownEmpty = !category && (isShown ? menus.isKnown : offer.isKnown);
  const renderGoods = (goods: readonly DemandGoods[]) =>
    goods.length > 0 ? (
      <TouchableOpacity
        activeOpacity={1}
        style={[cardStyles.box, styles.goods]}
        onPress={() => openAll(clicks.recommendGood, { category1_name: categoryName })}
      >
        <GHScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {goods.map(item => (
            <RecommendItem
              key={item.sku_id}
              data={item}
              imageSize={PICTURE}
              onPress={() => onPressActions('ViewGoodDetail', { skuId: item.sku_id })}
            />
          ))}
        </GHScrollView>
      </TouchableOpacity>
    ) : (
      nothing
    );

  return (
    <>
      <CardHeader
        title="商品推荐"
        desc={isShown ? '查看全部' : undefined}
        arrow={isShown}
        onPress={() => openAll(clicks.viewRecommend)}
      />
      {isShown && (
        <View style={styles.tabs}>
          {menus.value?.slice(0, SHOWN_TABS).map(({ category_name_zn, category_name_en }, index) => (
            <Subtitle
              key={category_name_en}
              title={category_name_zn}
              important={index === chosen}
              style={[styles.tab, index > 0 && styles.divided]}
              onPress={() => {
                clickCommon(clicks.recommendGoodTab, { category1_name: categoryName });
                choose(index);
              }}
            />
          ))}
        </View>
      )}
      {failed && <LoadFailure height={60} onRetry={failed.refresh} />}
      {category && (
        <AnswerView
          load={top_category_name_en => getRecommondTop3Item({ company_id: companyId, top_category_name_en })}
          choice={category}
        >
          {renderGoods}
        </AnswerView>
      )}
      {isKnownEmpty && nothing}
      {isShown && (
        <ChoiceRow
          title="商户类型"
          names={main_types.map(({ name }) => name)}
          onPress={() => {
            clickCommon(main_types.length === 0 ? clicks.addStoreType : clicks.editStoreType);
            onPressActions('SearchStoreType', { selectList: JSON.stringify(info.company_mainType ?? []) });
          }}
        />
      )}
      {manage_place && (
        <ChoiceRow
          title="经营场景"
          names={manage_place
            .filter(({ is_choose }) => isYes(is_choose))
            .map(({ manage_place_name }) => manage_place_name)}
          onPress={() => onPressActions('ViewPlaceOfBusiness', { manage_place })}
        />
      )}
    </>
  );
});

const PICTURE = (deviceWidth - 114) / 3;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginHorizontal: 16, marginBottom: 12 },
  tab: { flex: 1, height: 20 },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.silver },
  goods: { minHeight: 150, marginBottom: 12 },
  strip: { gap: 25 },
  choice: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  chips: { gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
  chip: {
    paddingHorizontal: 8,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 22,
    color: colors.white,
    backgroundColor: colors.blue,
  },
});
