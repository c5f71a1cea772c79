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
  const { goPage } = usePageMoves();
  const query = { company_id: companyId, top_category_name_en: category.category_name_en };
  return (
    <AnswerView load={() => getRecommondLv1Menu(query)}>
      {menus => {
        if (menus.length === 0) return empty;
        // There may be fewer of them when the page shows again.
        const chosen = Math.min(asked, menus.length - 1);
        const { category_name_en, category_name_zn } = menus[chosen];
        const traces = { select_bar_type: category.category_name_en, category1_name: category_name_en };
        const load = () => getRecommondListByCategoryV2({ ...query, lv1_category_name_en: category_name_en });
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
              <AnswerView key={chosen} load={load}>
                {({ recommond_list = [], title_image_url, category_image_url }) =>
                  recommond_list.length > 0 ? (
                    <GoodsSections
                      width={deviceWidth - COLUMN}
                      sections={recommond_list}
                      banner={title_image_url}
                      report={(click, params) => report(click, { ...traces, ...params })}
                      onBannerPress={
                        category_image_url
                          ? () =>
                              goPage('RNWebView', {
                                title: category_name_zn,
                                webUrl: category_image_url,
                              })
                          : undefined
                      }
                      renderGoods={(goods, section) =>
                        renderGoods(goods, {
                          source: `${category_name_zn}-${section}`,
                          traces: { ...traces, category2_name: section },
                        })
                      }
                    />
                  ) : (
                    empty
                  )
                }
              </AnswerView>
            </View>
          </View>
        );
      }}
    </AnswerView>
  );
}

const COLUMN = 86;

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
