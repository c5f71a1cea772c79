/*
 * Lists the received baskets under their counts and finds them by a part of their code. The server
 * is asked for the whole list once per load, and searching filters that answer on the phone. The
 * full answer stays in the list's rest, while the rows hold what matches `sought`. The text in the
 * search bar is separate state, as it changes with each key but takes effect when submitted or
 * emptied.
 */
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { ServerFigures } from '#/shell/driver/widgets/ServerFigures';
import click, { ViewSupplierMaterilaList } from '#/telemetry/driver/spms';
import { KZModal } from '#/ui/common/KZModal';
import { Clipboard, CStyleSheet } from '#/ui/common/primitives';
import { SearchBar } from '#/ui/common/rows/bars';
import { containerOperations } from './operations';
import type { Basket, BasketListAnswer } from './records';
import { SupplierMaterialListItem } from './SupplierMaterialListItem';

const { getMaterialList } = callsOf(containerOperations);

interface Params extends PageParams {
  titleName?: string;
}

interface State {
  searchValue: string;
}

function copyCode({ code }: Basket) {
  Clipboard.setString(code);
  KZModal.alert('当前点击的物资筐编码已经复制到剪贴板');
}

/** The baskets that have come for a task, and the parcels in them. */
export default class BasketListPage extends PageBase<Params, State> {
  override state: State = { searchValue: '' };

  private readonly list = new PagedList<Basket, undefined, BasketListAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await getMaterialList(this.params);
      // The filter runs after the answer has come, so a search made during the load applies to it
      // as well.
      return { rows: this.withSought(answer), rest: answer };
    },
  });
  /** A part of the codes that are shown. */
  private sought = '';

  override componentDidMount() {
    this.list.refresh();
  }

  /**
   * Compares without regard to case and takes the text literally: 'rq0' finds 'RQ00000000001', and
   * '(' is just a character. An empty search matches each basket, also one without a code. Without
   * an answer or a basketList the result is undefined.
   */
  private withSought(answer?: BasketListAnswer) {
    return answer?.basketList?.filter(({ code = '' }) =>
      code.toLowerCase().includes(this.sought.toLowerCase()),
    );
  }

  private seek(text: string) {
    this.sought = text;
    // Filtering starts from the full answer, not from the rows on show, so a wider search brings
    // baskets back. Before the first answer it is enough to have set `sought`, which the load
    // reads.
    const { rest } = this.list;
    // Not in place of a load: the counts still come up to date.
    if (rest) this.list.adapter.updateList(this.withSought(rest) ?? []);
  }

  private readonly type = (searchValue: string) => {
    this.setState({ searchValue });
    // Emptying the bar shows the full list at once. Other texts wait for the search to be
    // submitted.
    if (searchValue === '') this.seek('');
  };

  private readonly search = (text: string) => {
    click(ViewSupplierMaterilaList.clickSearch);
    // Spaces around the text are dropped, so ' rq0 ' seeks 'rq0'.
    this.seek(text.trim());
  };

  private readonly open = (basket: Basket) => {
    click(ViewSupplierMaterilaList.clickItem);
    // The basket record itself is the target of the jump.
    this.serverJumpTo(basket);
  };

  override render() {
    const { searchValue } = this.state;
    const answer = this.list.rest;
    const figures = [
      { name: '已收筐数', current: answer?.receiverBasketNum },
      { name: '已收包裹数', current: answer?.receiverPackageNum },
    ];
    return (
      <DriverPage title={this.getParam('titleName') ?? ''}>
        <SearchBar
          clearable
          placeholder="请输入框编码查询已收货品"
          value={searchValue}
          onChange={this.type}
          onSearch={this.search}
        />
        <DriverList
          list={this.list}
          ListHeaderComponent={<ServerFigures quotas={{ data: figures }} style={styles.figures} />}
          renderItem={({ item }) => (
            <SupplierMaterialListItem
              headerData={item}
              onPress={this.open}
              copyText={copyCode}
              onButtonPress={this.serverJumpTo}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  figures: { marginBottom: 12, backgroundColor: '$container_bg_color' },
});
