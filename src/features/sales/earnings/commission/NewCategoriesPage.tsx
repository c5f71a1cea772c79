/*
 * Lists merchants with the categories they newly bought and the money for each, loaded page by
 * page. Opened plainly, it also loads the categories and shows them as tabs; picking one reloads
 * the list with that choice. Opened with hideTab, it leaves the categories out, takes its title
 * from the parameters and sends them all back with each request.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { Tabs } from '#/ui/sales/Tabs';
import { commissionOperations } from './operations';
import type { GoodsCategory, NewCategories } from './records';

const { getCategoryEnum, getOpenComDetail } = callsOf(commissionOperations);

/**
 * Looked up by query_type; a type that is missing or not listed here gets the general title.
 */
const titles: Record<string, string | undefined> = { new_open: '品类新开奖励', negative: '品类新开乐捐' };
/**
 * Made up here to stand before the service's categories. Its class_type 0 is the list's first
 * choice and is never sent.
 */
const ALL: GoodsCategory = { class_name: '全部', class_type: 0 };

interface Params extends PageParams {
  hideTab?: boolean;
  query_type?: string;
  title?: string;
}

/**
 * What merchants have bought for the first time, and what that has brought the salesperson. Links of the server's open
 * it: with tabs for the categories, or with a title of their own and whatever the service wants to have back.
 */
export default class NewCategoriesPage extends PageBase<Params> {
  /**
   * Settled once from the parameters; it decides on the request, the tabs, the title and the white
   * look together.
   */
  private readonly isFixed = Boolean(this.params?.hideTab);
  private readonly categories = new Answer(async () => [ALL, ...(await getCategoryEnum())]);
  private readonly list = new PagedList<NewCategories, GoodsCategory['class_type']>({
    choice: ALL.class_type,
    pageSize: 5,
    end: 'empty page',
    // The page number and size come last, so they win over parameters of the same name in a link.
    // With the choice 0 no class_type is added; with 7, say, class_type 7 is sent.
    load: ({ pageNum, pageSize }, class_type) =>
      getOpenComDetail({
        ...(this.isFixed ? this.params : { query_type: this.getParam('query_type') }),
        ...(class_type !== ALL.class_type && { class_type }),
        page_num: pageNum,
        page_size: pageSize,
      }),
  });

  /**
   * The list doesn't wait for the categories, since its first choice is known beforehand. A fixed
   * page never asks for them, which keeps the array empty and the tabs away.
   */
  override componentDidMount() {
    this.list.refresh();
    if (this.isFixed) return;
    this.keepFresh(this.categories);
    this.categories.refresh();
  }

  override render() {
    // Empty until the categories have come, so the tabs appear with the complete row. The same
    // array gives the tabs and turns a pressed index back into a class_type, so both must keep one
    // order.
    const { value: categories = [] } = this.categories;
    return (
      <SalesPage
        white={!this.isFixed}
        title={
          this.isFixed
            ? this.getParam('title')
            : (titles[this.getParam('query_type') ?? ''] ?? '品类新开详情')
        }
      >
        {categories.length > 0 && (
          <Tabs
            autoWidth
            tabs={categories.map(({ class_name }) => ({ label: class_name }))}
            activeTab={categories.findIndex(({ class_type }) => class_type === this.list.choice)}
            onChange={(_, index) => this.list.show(categories[index].class_type)}
          />
        )}
        <SalesList list={this.list} emptyText="暂无品类新开信息" renderItem={renderMerchant} />
      </SalesPage>
    );
  }
}

const renderMerchant = ({ item }: { item: NewCategories }) => {
  const { company_name, company_id, class_list = [] } = item;
  // Categories without a name are dropped before drawing, and the line between rows goes by what
  // is left. Of three categories with one unnamed, two rows remain and only the first has a line
  // below it.
  const known = class_list.filter(({ class_name }) => !isEmpty(class_name));
  return (
    <View style={styles.merchant}>
      <View style={styles.head}>
        <StaticIcon icon="icon/icon_shop_b" size={18} />
        <Text numberOfLines={1} style={styles.name}>
          {company_name}
        </Text>
        <Text style={styles.id}>{company_id}</Text>
      </View>
      {known.map(({ class_name, date, money }, index) => (
        <RecordRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a category may come twice
          key={index}
          name={class_name}
          note={date}
          amount={money}
          showLine={index < known.length - 1}
        />
      ))}
    </View>
  );
};

/**
 * The merchant's name may shrink and is cut to one line, which leaves room for the id beside it.
 */
const styles = StyleSheet.create({
  merchant: { marginBottom: 12 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.ink },
  id: { fontSize: 12, color: colors.grey },
});
