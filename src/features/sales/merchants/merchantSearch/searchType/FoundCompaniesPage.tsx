import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { cardTemplate } from '#/features/sales/blocks/cardTemplate';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { roughPosition } from '#/shell/sales/position';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { StoreCardItem } from '#/ui/sales/cards/StoreCardItem/StoreCardItem';
import { commonStyles } from '#/ui/sales/commonStyles';
import { UnderlineTabs } from '#/ui/sales/Tabs';
import { merchantSearchOperations } from '../operations';
import { keywordFor } from '../searchFields';
import { CompanyCount } from './CompanyCount';
import { KeywordBar } from './KeywordBar';
import type { CompanySearch } from './records';

const { searchCompany } = callsOf(merchantSearchOperations);

const pools = {
  private: { title: '私海', compType: 6, card: 'H' },
  public: { title: '公海', compType: 3, card: 'G' },
} as const;
type Pool = keyof typeof pools;
const tabs: { key: Pool; title: string }[] = [
  { key: 'private', title: pools.private.title },
  { key: 'public', title: pools.public.title },
];

type Row = { item: StoreCardData };
const renderCompany: Record<Pool, (row: Row) => ReactElement> = {
  private: ({ item }) => <StoreCardItem data={item} style={styles.card} />,
  public: ({ item }) => <StoreCardItem data={item} saleId={0} style={styles.card} />,
};

interface Choice {
  keyword: string;
  pool: Pool;
}

/** The merchants that a keyword finds, in one's own pool or in the public one. */
export default class FoundCompaniesPage extends PageBase<CompanySearch> {
  private readonly given: Partial<CompanySearch> = this.params ?? {};

  private readonly list = new PagedList<StoreCardData, Choice>({
    choice: { keyword: this.given.keyword ?? '', pool: this.given.isPublicOnly ? 'public' : 'private' },
    pageSize: 8,
    idOf: ({ base_info }) => base_info?.assist_info?.company_id,
    load: async ({ offset, pageSize, isAsked }, { keyword, pool }) => {
      const { lat, lon } = await roughPosition(isAsked);
      const { compType, card } = pools[pool];
      const field = this.given.field ?? 'name';
      const { companies, total } = await searchCompany({
        keywords: keywordFor(keyword, field),
        comp_type: compType,
        match_field: [field],
        offset,
        limit: pageSize,
        point: lat === undefined || lon === undefined ? null : { lat, lon },
        tpl_type: cardTemplate(card),
      });
      return { rows: companies, total };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly search = (change: Partial<Choice>) => this.list.show({ ...this.list.choice, ...change });

  override render() {
    const { choice, total, isEmpty } = this.list;
    const { keyword, pool } = choice;
    return (
      <View style={commonStyles.page}>
        <KeywordBar page={this} keyword={keyword} onChange={typed => this.search({ keyword: typed })} />
        {!this.given.isPublicOnly && (
          <UnderlineTabs
            showSeperator
            tabs={tabs}
            activeTab={tabs.findIndex(({ key }) => key === pool)}
            underlineType="underLabel"
            underlineWidth={0}
            styles={{ inActiveTextStyle: styles.otherTab, underline: styles.underline }}
            renderTabStyle={index => index === 0 && styles.parted}
            onChange={({ key }) => this.search({ pool: key })}
          />
        )}
        <SalesList
          list={this.list}
          emptyText="未搜到对应结果，换个搜索条件试试"
          ListHeaderComponent={<CompanyCount keyword={keyword} count={total ?? (isEmpty ? 0 : '-')} />}
          ItemSeparatorComponent={null}
          contentContainerStyle={styles.list}
          renderItem={renderCompany[pool]}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  otherTab: { fontWeight: 'bold', color: colors.darkGrey },
  underline: { bottom: 0 },
  parted: {
    height: 26,
    marginVertical: 9,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.silver,
  },
  card: { marginHorizontal: 0 },
  list: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 34 },
});
