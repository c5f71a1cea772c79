import type { Answers } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { choiceList } from '../lists';
import { ClueCard, PARTNER } from '../shared/ClueCard';
import { type Clue, type ClueRecord, isPartner } from '../shared/records';

interface Params extends Answers<ClueRecord> {
  /** Asks for a place, else for a leader. */
  isCommunity?: boolean;
}

/** Asks for a place or a leader that is known already. */
export default class ClueChoicePage extends PageBase<Params> {
  private readonly kind = this.getParam('isCommunity') ? 'POI' : 'KP';
  private readonly clues = choiceList(this.kind);

  override componentDidMount() {
    this.clues.refresh();
  }

  private readonly choose = (clue: Clue) => {
    if (this.kind === 'KP' && isPartner(clue)) nativeBridge.alert({ msg: PARTNER });
    else this.handBack(clue);
  };

  override render() {
    return (
      <SalesPage title={this.kind === 'POI' ? '选择已有社区' : '选择已有团长'}>
        <SalesList
          list={this.clues}
          emptyText="暂无数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => (
            <ClueCard isShort clue={item} kind={this.kind} onPress={() => this.choose(item)} />
          )}
        />
      </SalesPage>
    );
  }
}
