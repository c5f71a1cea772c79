import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { openClueList } from '../lists';
import { ClueCard } from '../shared/ClueCard';

/** Begins the opening of a community, with a known clue or without one. */
export default class StartPage extends PageBase {
  private readonly clues = openClueList();

  override componentDidMount() {
    this.clues.refresh();
  }

  override render() {
    return (
      <SalesPage title="开通社群" right="新填写" onPressRight={() => this.goPage('AddEditLeader')}>
        <SalesList
          list={this.clues}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <ClueCard
              isShort
              clue={item}
              kind="KP+POI"
              onPress={() => this.goPage('AddEditLeader', { itemInfo: item, isFromEdit: true })}
            />
          )}
        />
      </SalesPage>
    );
  }
}
