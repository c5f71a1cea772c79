import { View } from 'react-native';
import { DropPanel } from '#/features/sales/blocks/DropPanel';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { FilterPanel } from '#/ui/sales/filterPanel/FilterPanel';
import type { ChosenOptions } from '#/ui/sales/filterPanel/types';
import { communityList, filterOf } from '../clients/lists';
import { PerformanceCard } from '../mine/PerformanceCard';
import { communityOperations } from '../operations';
import { CommunityCard } from '../shared/cards';
import { FilterRow } from '../shared/FilterRow';
import type { Community } from '../shared/records';

const { getCommunityFilter } = callsOf(communityOperations);

interface Params {
  saleId?: Id;
  saleName?: string;
  positionId?: Id;
}

interface State {
  chosen: ChosenOptions;
  isFilterOpen: boolean;
}

/** A community salesperson as his manager sees him: his figures and his communities. */
export default class SalespersonPage extends PageBase<Params, State> {
  override state: State = { chosen: {}, isFilterOpen: false };

  private readonly person = {
    mock_bd_id: this.getParam('saleId'),
    mock_position_id: this.getParam('positionId'),
  };
  private readonly communities = communityList();
  private readonly filter = new Answer(() => getCommunityFilter(), true);

  override componentDidMount() {
    const { mock_bd_id, mock_position_id } = this.person;
    this.untilUnmount(updateMockBdIdIfNeeded(mock_bd_id, mock_position_id));
    this.keepFresh(this.filter);
    this.filter.refresh();
    this.communities.refresh();
  }

  private readonly choose = (chosen: ChosenOptions) => {
    this.setState({ chosen, isFilterOpen: false });
    this.communities.show(filterOf(this.filter.value ?? [], chosen));
  };

  private readonly open = ({ community_id }: Community) =>
    this.goPage('AssociationDetail', { community_id, ...this.person });

  override render() {
    const { chosen, isFilterOpen } = this.state;
    const groups = this.filter.value ?? [];
    return (
      <SalesPage title={this.getParam('saleName')}>
        <PerformanceCard kind="member" />
        <FilterRow
          text={`当前社群数：${this.communities.total ?? '-'}`}
          isOpen={isFilterOpen}
          isFiltered={Object.keys(filterOf(groups, chosen)).length > 0}
          onPress={groups.length > 0 ? () => this.setState({ isFilterOpen: !isFilterOpen }) : undefined}
        />
        <View style={{ flex: 1 }}>
          <SalesList
            list={this.communities}
            emptyText="暂无社群"
            ItemSeparatorComponent={null}
            renderItem={({ item }) => <CommunityCard community={item} onPress={() => this.open(item)} />}
          />
          {isFilterOpen && (
            <DropPanel isTall onClose={() => this.setState({ isFilterOpen: false })}>
              <FilterPanel selectList={groups} activeSelect={chosen} onSelect={this.choose} />
            </DropPanel>
          )}
        </View>
      </SalesPage>
    );
  }
}
