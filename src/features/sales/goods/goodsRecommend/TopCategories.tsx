import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { GoodsCategory, GoodsSku } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { clamp } from '#/platform/numbers';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { Tabs } from '#/ui/sales/Tabs';
import { CategoryBanner } from './CategoryBanner';
import { GoodsSections } from './GoodsSections';
import { goodsRecommendOperations } from './operations';

const { getRecommondLv1Menu, getRecommondListByCategoryV2 } = callsOf(goodsRecommendOperations);
const clicks = salesClickIds.ViewGoodRecommend;

/** The categories that goods stand in, in words and for reports. */
export interface GoodsPlace {
  source: string;
  traces: object;
}

interface Props {
  companyId: Id;
  menus: readonly GoodsCategory[];
  report: (click: number, params?: object) => void;
  renderGoods: (goods: GoodsSku, place: GoodsPlace) => ReactNode;
}

const empty = <EmptyPlaceholder tip="没有商品推荐数据" />;

/** A bar of categories, and the chosen one below. */
export function TopCategories({ menus, report, ...props }: Props) {
  const [chosen, choose] = useState(0);
  const category = menus[chosen];
  const width = deviceWidth / clamp(menus.length, 3, 5);
  return (
    <>
      <Tabs
        tabs={menus.map(({ category_name_zn = '' }) => category_name_zn)}
        activeTab={chosen}
        activeOpacity={1}
        showSeperator
        styles={{ tab: { width } }}
        onChange={(_, index) => {
          report(clicks.topMenu, { select_bar_type: menus[index].category_name_en });
          choose(index);
        }}
      />
      <SubCategories key={chosen} {...props} category={category} report={report} />
    </>
  );
}

/** The categories of a category in a column, and the goods of the chosen one beside it. */
function SubCategories({
  companyId,
  category,
  report,
  renderGoods,
}: Omit<Props, 'menus'> & { category: GoodsCategory }) {
  const [asked, choose] = useState(0);
  const query = { company_id: companyId, top_category_name_en: category.category_name_en };
  return (
    <AnswerView load={() => getRecommondLv1Menu(query)}>
      {menus => {
        if (menus.length === 0) return empty;
        // There may be fewer of them when the page shows again.
        const chosen = Math.min(asked, menus.length - 1);
        const traces = {
          select_bar_type: category.category_name_en,
          category1_name: menus[chosen].category_name_en,
        };
        return (
          <View style={styles.columns}>
            <ScrollView showsVerticalScrollIndicator={false} style={styles.column}>
              {menus.map((menu, index) => (
                <TouchableOpacity
                  key={menu.category_name_en}
                  accessibilityRole="tab"
                  aria-selected={index === chosen}
                  style={[styles.category, index === chosen && styles.chosen]}
                  onPress={() => {
                    report(clicks.recommendSuperCatagory, { category1_name: menu.category_name_en });
                    choose(index);
                  }}
                >
                  {index === chosen && <View style={styles.dot} />}
                  <Text style={[styles.name, index === chosen && styles.blue]}>{menu.category_name_zn}</Text>
                </TouchableOpacity>
              ))}
            </ScrollView>
            <View style={styles.goods}>
              <CategoryContent
                key={chosen}
                query={query}
                category={menus[chosen]}
                report={(click, params) => report(click, { ...traces, ...params })}
                renderGoods={(goods, { source, traces: section }) =>
                  renderGoods(goods, { source, traces: { ...traces, ...section } })
                }
              />
            </View>
          </View>
        );
      }}
    </AnswerView>
  );
}

interface ContentProps extends Pick<Props, 'report' | 'renderGoods'> {
  query: { company_id: Id; top_category_name_en?: string };
  category: GoodsCategory;
}

/** The goods of a category, and its campaign, which it can have without any goods. */
function CategoryContent({ query, category, report, renderGoods }: ContentProps) {
  const { goPage } = usePageMoves();
  const { category_name_en, category_name_zn: title } = category;
  const load = () => getRecommondListByCategoryV2({ ...query, lv1_category_name_en: category_name_en });
  return (
    <AnswerView load={load}>
      {({ recommond_list = [], title_image_url, category_image_url: webUrl }) => {
        const openCampaign = () => {
          report(clicks.recommendBanner);
          goPage('RNWebView', { title, webUrl });
        };
        const banner = title_image_url ? (
          <CategoryBanner
            picture={title_image_url}
            width={GOODS_WIDTH}
            onPress={webUrl ? openCampaign : undefined}
          />
        ) : undefined;
        if (recommond_list.length === 0)
          return (
            <>
              {banner}
              {empty}
            </>
          );
        return (
          <GoodsSections
            width={GOODS_WIDTH}
            sections={recommond_list}
            banner={banner}
            report={report}
            renderGoods={(goods, section) =>
              renderGoods(goods, { source: `${title}-${section}`, traces: { category2_name: section } })
            }
          />
        );
      }}
    </AnswerView>
  );
}

const COLUMN = 86;
const GOODS_WIDTH = deviceWidth - COLUMN;

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: 'row' },
  column: { width: COLUMN, flexGrow: 0 },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderLeftWidth: 2,
    borderLeftColor: 'transparent',
  },
  chosen: { borderLeftColor: colors.blue, backgroundColor: colors.white },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: colors.vermilion },
  name: { flexShrink: 1, fontSize: 14, color: colors.darkGrey },
  blue: { color: colors.blue },
  goods: { flex: 1, backgroundColor: colors.white },
});
