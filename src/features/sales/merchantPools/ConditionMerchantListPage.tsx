/*
 * Loads the tags of the condition named in the page's parameters, then lists the merchants under
 * the first of them. A press on a tag button tells the same list to show another tag, and the list
 * passes that tag to its `load` for each page it fetches. The list gets its first `show` only once
 * the tags have arrived, so a failure to load them is reported and leaves it unstarted.
 */
import { StyleSheet, View } from 'react-native';
import { StoreListCard } from '#/common-components/cards/StoreListCard';
import { SegmentedButtons } from '#/common-components/sales/controls';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { type ConditionTag, type MerchantRecord, merchantPoolsOperations } from './operations';

const { searchGetTags, searchGetCompanyList } = callsOf(merchantPoolsOperations);

interface State {
  /** Missing until they are loaded. */
  tags?: (ConditionTag & { name: string })[];
}

/** The merchants that meet a condition of the service, which may split them by tags. */
export default class ConditionMerchantListPage extends PageBase<object, State> {
  override state: State = {};

  /**
   * The tag is the list's choice: what is given to `show` comes back as the second argument of
   * `load`. The answer is read for its merchants alone, without a total, so the end is known from
   * an empty page.
   */
  private readonly list = new PagedList<MerchantRecord, ConditionTag['id']>({
    end: 'empty page',
    // Tells merchants apart across pages.
    idOf: ({ comp_id }) => comp_id,
    load: async ({ offset, pageSize }, tag) => {
      const { companies } = await searchGetCompanyList({ limit: pageSize, offset, block_ids: [tag] });
      return companies;
    },
  });

  override componentDidMount() {
    this.loadTags().catch(reportFault);
  }

  private async loadTags() {
    const answer = await searchGetTags({ es_item_id: this.params?.es_condition || '' });
    // The buttons are labelled by `name`, which the service calls `filter_name`. The rest of the
    // tag is kept, because a press needs its `id`.
    const tags = answer.map(tag => ({ ...tag, name: tag.filter_name }));
    this.setState({ tags });
    // An empty answer still starts the list, with undefined as its tag.
    this.list.show(tags[0]?.id);
  }

  override render() {
    // Until the tags are here there are no buttons. They appear from three tags on; with one or
    // two the list stays with the first.
    const { tags = [] } = this.state;
    return (
      <SalesPage title={this.params?.title || '标题'} onPressLeft={() => this.goBack()}>
        {tags.length > 2 && (
          <View style={styles.tags}>
            <SegmentedButtons
              autoWidth
              bold
              type="slider"
              height={44}
              buttons={tags}
              onPress={({ id }) => this.list.show(id)}
            />
          </View>
        )}
        <SalesList
          list={this.list}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <StoreListCard
              info={item}
              goDetail={companyId => this.goPage('StoreDetail', { companyId, positionId: item.position_id })}
            />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  tags: { backgroundColor: '#FFFFFF' },
  list: { padding: 10 },
});
