/*
 * Shows the suppliers at a branch and lets the driver filter them, search by code, type a code or
 * finish the unloading. Two paged lists share one loading method: the main list follows the filter
 * alone and keeps the whole answer, from which the title, tips, counters and bottom buttons are
 * drawn, while the second holds only the rows of a search. Buttons from the server pass through
 * one handler, which picks the step by action type. Subclasses supply the service calls and the
 * sending of a code, and may redirect the remaining buttons.
 */
import { createRef } from 'react';
import { askCode } from '#/features/driver/branchReceiving/shared/askText';
import { PassingCodeCard } from '#/features/driver/branchReceiving/shared/CodeCard';
import { isEmpty } from '#/platform/functions';
import type { PageParams } from '#/platform/navigation';
import { PressWeight } from '#/platform/takingPresses';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce, submitOnceFor } from '#/shell/common/submitOnce';
import { offerAdditionalTask } from '#/shell/driver/additionalTask/offerAdditionalTask';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition, type LocatedRequest, listPosition } from '#/shell/driver/position';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import type { NavigationButton } from '#/shell/driver/widgets/NavigationIconView';
import { ServerFigures } from '#/shell/driver/widgets/ServerFigures';
import { SupplierCard, type SupplierCardRecord } from '#/shell/driver/widgets/SupplierCard';
import type { ServerButton, ServerButtonGrid, ServerQuota } from '#/shell/driver/widgets/serverRecords';
import click, { ViewSupplierList } from '#/telemetry/driver/spms';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterData, FilterSelectResult } from '#/ui/common/filter/model/types';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { SearchBar } from '#/ui/common/rows/bars';
import { CounterRow, type InspectionEntry } from './CounterRow';

export interface ReceivingAnswer {
  titleName?: string;
  tips?: string;
  navigationButtons?: NavigationButton[];
  infoList?: SupplierCardRecord[];
  quotas?: { data?: ServerQuota[] };
  handleButtons?: ServerButtonGrid;
  /** What lacks in the parcels that were checked, and the trolleys that were collected. */
  inspection?: InspectionEntry;
  receivedTrolley?: InspectionEntry;
}

/** Which suppliers the driver looks for. */
export type SupplierListRequest = LocatedRequest & Choice;

/**
 * What differs between the kinds of receiving; the page adds parameters, choice and position to
 * the requests itself.
 */
interface ReceivingCalls {
  list: (request: SupplierListRequest) => Promise<ReceivingAnswer | undefined>;
  filter: (request?: PageParams) => Promise<{ filter?: FilterData } | undefined>;
  deliverOver: (request: LocatedRequest) => Promise<unknown>;
}

interface Choice {
  /** An empty record until the driver chooses a filter. */
  filterStr: string | object;
  searchContent?: string;
}

interface State {
  searchContent: string;
  isSearching: boolean;
}

/** The suppliers whose goods the driver receives at a branch, found or received by their codes. */
export abstract class ReceivingListPage<Params extends object = PageParams> extends PageBase<Params, State> {
  /**
   * Subclass fields are set after those of this class, so `calls` is still undefined while the
   * fields below are initialised. They may use it only inside functions that run later, as they
   * do.
   */
  abstract readonly calls: ReceivingCalls;
  /** Sends a typed code, with the content of the button that asked for it. */
  abstract check(codeStr: string, content: object): Promise<void>;

  override state: State = { searchContent: '', isSearching: false };
  /**
   * This class only attaches the card; subclasses reach it through this handle.
   */
  protected readonly result = createRef<PassingCodeCard>();

  /** Without its filter the list is still of use. */
  private readonly filter = new Answer(() => this.calls.filter(this.params), true);
  private readonly list = new PagedList<SupplierCardRecord, Choice, ReceivingAnswer>({
    choice: { filterStr: {} },
    end: 'first answer',
    load: ({ isAsked }, choice) => this.load(choice, isAsked),
  });
  private readonly found = new PagedList<SupplierCardRecord, Choice>({
    end: 'first answer',
    // Passes on the rows without `rest`, since the page's title, buttons and figures are read from
    // the main list.
    load: async ({ isAsked }, choice) => (await this.load(choice, isAsked)).rows,
  });

  override componentDidMount() {
    this.list.refresh();
    // While a search hides the list, the buttons below are still those that came with it.
    this.keepFresh(this.filter, this.list);
    this.filter.refresh();
  }

  /** The page's own fields go before the parameters that it was opened with. */
  protected async request(content: object = {}) {
    // Later spreads win: parameters {a: 1} with content {a: 2} send a = 2, and the device's
    // position overrides both.
    return { ...this.params, ...content, ...(await devicePosition()) };
  }

  private async load(choice: Choice, isAsked: boolean) {
    // The position is awaited before the list is asked for. Without an answer, rows and `rest` are
    // undefined, and `render` falls back to an empty record.
    const answer = await this.calls.list({ ...this.params, ...choice, ...(await listPosition(isAsked)) });
    return { rows: answer?.infoList, rest: answer };
  }

  protected readonly reloadAll = () => {
    // Leaves the search first, because only the main list is reloaded and found rows would stay as
    // they were. The promise lets callers wait for the new rows.
    this.setState({ searchContent: '', isSearching: false });
    return this.list.reload();
  };

  private readonly choose = ({ deepestActive }: FilterSelectResult) => {
    const filterStr = JSON.stringify(deepestActive);
    // Carries no search text, so the main list is narrowed by the filter alone.
    this.list.show({ filterStr });
    // Keeps the text that was searched for and replaces only the filter. Outside a search nothing
    // is needed, as the next one starts from the main list's choice.
    if (this.state.isSearching) this.found.show({ ...this.found.choice, filterStr });
  };

  private readonly search = (searchContent: string) => {
    if (isEmpty(searchContent)) return;
    this.setState({ isSearching: true });
    // Takes over the filter in force: with filter F and the text " A12 ", the request holds F and
    // "A12". The search bar keeps the text as typed.
    this.found.show({ ...this.list.choice, searchContent: searchContent.trim() });
  };

  private readonly type = (searchContent: string) => {
    this.setState({ searchContent });
    // Only clearing the text ends a search. Shortening "A12" to "A1" leaves the rows for "A12"
    // until the driver searches again.
    if (searchContent === '') this.setState({ isSearching: false });
  };

  private readonly typeCode = submitOnce(async (content: object) => {
    click(ViewSupplierList.clickKeyBoard);
    const code = await askCode('请输入编码');
    // Without a code nothing is sent. The sending isn't awaited, so this step is over once the
    // code is handed on.
    if (code) this.send(code, content);
  });

  /**
   * Keyed by the code alone; the button's content plays no part in telling two submissions apart.
   */
  private readonly send = submitOnceFor(
    code => code,
    (code: string, content: object) => this.check(code, content),
  );

  private readonly completeUnloading = submitOnce(async (content: object) => {
    const request = await this.request(content);
    // Covers the service call only, so a failure while the request is being built isn't taken for
    // a refusal.
    try {
      await this.calls.deliverOver(request);
    } catch (refusal) {
      // Passes the very request that was refused. The page then neither reports success nor
      // reloads.
      offerAdditionalTask(refusal, request);
      return;
    }
    nativeBridge.showToast('卸货完成');
    // Until it is here, the button still means the supplier who is done.
    await this.reloadAll();
  });

  protected onButtonPress = (button: ServerButton) => {
    const { actionType, actionContent } = button;
    // These two action types need a step on this page; any other goes to `otherButton`.
    if (actionType === 'inputBind') this.typeCode(actionContent);
    else if (actionType === 'deliverOver') this.completeUnloading(actionContent);
    else this.otherButton(button);
  };

  /**
   * A method and not an arrow field, so that a subclass can override it and still call
   * `super.otherButton`.
   */
  protected otherButton(button: ServerButton) {
    this.serverJumpTo(button);
  }

  override render() {
    const { searchContent, isSearching } = this.state;
    const { filter } = this.filter.value ?? {};
    const { titleName, tips, navigationButtons, quotas, handleButtons, inspection, receivedTrolley } =
      this.list.rest ?? {};
    // Only the first navigation button has a place in the header.
    const [first] = navigationButtons ?? [];
    return (
      <DriverPage title={titleName} right={first?.name} onPressRight={() => this.serverJumpTo(first)}>
        {!isEmpty(tips) && <Text style={styles.tips}>{tips}</Text>}
        <SearchBar
          clearable
          placeholder="请输入编码查询"
          value={searchContent}
          onChange={this.type}
          onSearch={this.search}
        />
        {filter && <Filter data={filter} modalMode="drop" onSelect={this.choose} />}
        <CounterRow label="已抽检包裹缺货量" counter={inspection} onPress={this.serverJumpTo} />
        <CounterRow label="揽收台车清单" counter={receivedTrolley} onPress={this.serverJumpTo} />
        <PressWeight value="final">
          <DriverList
            list={isSearching ? this.found : this.list}
            contentContainerStyle={styles.cards}
            ListHeaderComponent={
              <View style={styles.figures}>{!isSearching && <ServerFigures quotas={quotas} />}</View>
            }
            renderItem={({ item }) => <SupplierCard data={item} onButtonPress={this.onButtonPress} />}
          />
        </PressWeight>
        <BottomButtons buttons={handleButtons} onPress={this.onButtonPress} />
        <PassingCodeCard ref={this.result} buttonClick={this.onCardButton} />
      </DriverPage>
    );
  }

  /**
   * Buttons on the code card skip the choice by action type above and jump directly; a subclass
   * may assign another handler.
   */
  protected onCardButton = (button: ServerButton) => this.serverJumpTo(button);
}

const styles = CStyleSheet.create({
  tips: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    fontSize: '$font_size_sm',
    color: '$supplementary_colorOne',
    backgroundColor: '#FFFBEA',
  },
  cards: { paddingBottom: 12 },
  figures: { marginBottom: 12, backgroundColor: '$container_bg_color' },
});
