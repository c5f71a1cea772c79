import dayjs from 'dayjs';
import { compareStructural } from 'mobx';
import { on } from '#/platform/events';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition, listPosition } from '#/shell/driver/position';
import { NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import { SelectCalendar } from '#/shell/driver/widgets/SelectCalendar';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet } from '#/ui/common/primitives';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { DPickUpCard } from './DPickUpCard';
import { operations } from './operations';
import { complaint, receiveCard, type TypedCard, typedPart } from './quantity';
import type { PickUpCardData, PickUpListRequest, PickUpOiData, TakenLine } from './records';
import { transferButton } from './transferButton';

const { getPickUpList, confirmPickUp, driverDelivery } = callsOf(operations);

const TAB_PICK = 0;
const TAB_RETURN = 1;
const tabs = ['取件任务', '返仓交货'];

const titleButtons = [
  { type: 'scan', name: '扫码取件', actionType: 'page', actionContent: 'kzapp://driver/ViewPickUpScan' },
  transferButton,
];

/** What the list shows: a tab and a day, in unix seconds. */
interface Choice {
  tabIndex: number;
  currentTime: number;
}

function takenLine({ detailType, omcItmeId, packingId, form = [] }: PickUpOiData): TakenLine {
  const returned = form.findLast(({ key }) => key === 'returnNum');
  // Whoever has deleted the decimals may have left their point.
  const returnNum = typeof returned?.value === 'string' ? returned.value.replace(/\.$/, '') : returned?.value;
  return { detailType, omcItmeId, packingId, ...(returned && { returnNum }) };
}

/** The ids from the first one on; a later line without one leaves its place empty. */
const idsOf = (lines: PickUpOiData[]) =>
  lines.reduce<string | number>((ids, { id = '' }) => (ids === '' ? id : `${ids},${id}`), '');

interface Params extends PageParams {
  tab?: string;
}

/** The day's pick-ups at merchants, and the goods to hand in at the warehouse. */
export default class PickUpListPage extends PageBase<Params> {
  /** The cards that the driver typed into: what he typed outlives a look at another tab or day. */
  private typed = new Map<string, { card: TypedCard; choice: Choice }>();

  private openTab?: number;

  private readonly list = new PagedList<PickUpCardData, Choice>({
    choice: {
      tabIndex: this.getParam('tab') === 'return' ? TAB_RETURN : TAB_PICK,
      currentTime: dayjs().startOf('day').unix(),
    },
    end: 'first answer',
    idOf: ({ pickUpNo }) => pickUpNo,
    keepsInput: true,
    load: async ({ isAsked }, choice) => {
      const { tabIndex, currentTime: deliveryTime } = choice;
      // Since his last delivery, the driver may have gone elsewhere.
      const isOpened = isAsked || tabIndex !== this.openTab;
      this.openTab = tabIndex;
      const source: Omit<PickUpListRequest, 'deliveryTime'> =
        tabIndex === TAB_RETURN ? { sourceType: 2, ...(await listPosition(isOpened)) } : { sourceType: 1 };
      const { pickUpList = [] } = (await getPickUpList({ ...this.params, ...source, deliveryTime })) ?? {};
      // What has been picked up since, perhaps by a confirmation whose answer got lost, is no input any more.
      for (const [pickUpNo, typed] of this.typed) {
        const isListed = pickUpList.some(card => card.pickUpNo === pickUpNo);
        if (!isListed && compareStructural(typed.choice, choice)) this.typed.delete(pickUpNo);
      }
      return pickUpList.map(card => receiveCard(card, this.typed.get(card.pickUpNo)?.card));
    },
  });

  override componentDidMount() {
    // What is sent here is one card of many, but all that is kept is forgotten with it: the others are kept anew.
    let sendings = 0;
    this.untilUnmount(on('SENDING', end => end.then(() => sendings++)));
    this.keepInput(
      'pick-ups',
      () => ({ typed: [...this.typed], sendings }),
      ({ typed }) => {
        if (!typed) return;
        this.typed = new Map(typed);
        // From now on there is something to lose.
        this.forceUpdate();
        this.list.reload();
      },
    );
    this.list.refresh();
    // Whoever looked at today's pick-ups still does so the next morning.
    this.whenDayChanges(
      (last, today) =>
        this.list.choice.currentTime === last.unix() && this.choose({ currentTime: today.unix() }),
    );
  }

  private readonly choose = (change: Partial<Choice>) => this.list.show({ ...this.list.choice, ...change });

  private readonly confirmPick = submitOnce(async (card: PickUpCardData) => {
    const { pickUpNo, taskbillNo, oiList = [] } = card;
    const message = complaint(card);
    if (message) {
      nativeBridge.showToast(message);
      return;
    }
    if (!(await confirm('是否确认取件？'))) return;
    const pickUps = [{ pickUpDetails: oiList.map(takenLine), pickUpNo }];
    await confirmPickUp({ ...this.params, pickUps, taskbillNo });
    this.typed.delete(pickUpNo);
    nativeBridge.showToast('取件成功');
    this.list.reload();
  });

  private readonly type = (card: PickUpCardData, edited: PickUpCardData) => {
    this.typed.set(card.pickUpNo, { card: typedPart(edited), choice: this.list.choice });
    this.list.edit(card, edited);
  };

  private readonly driverDelivery = submitOnce(
    async ({ warehouseId, location, oiList = [] }: PickUpCardData) => {
      const request = { warehouseId, location, returnOrderItems: idsOf(oiList), ...(await devicePosition()) };
      await driverDelivery({ ...this.params, ...request });
      nativeBridge.showToast('交货成功');
      this.list.reload();
    },
  );

  private readonly onButtonPress = (button: ServerButton, card: PickUpCardData) => {
    if (button.action_type) this.serverJumpTo(button);
    else if (button.name === '确认取件') this.confirmPick(card);
    else if (button.name === '交货') this.driverDelivery(card);
  };

  override render() {
    const { tabIndex, currentTime } = this.list.choice;
    return (
      <DriverPage
        hasInput={this.typed.size > 0}
        title={
          <SelectCalendar
            title="取件返仓"
            curTime={currentTime}
            selectCalendarData={currentTime => this.choose({ currentTime })}
          />
        }
        right={<NavigationIconView data={titleButtons} onPress={this.serverJumpTo} />}
      >
        <Tabs
          tabs={tabs}
          activeTab={tabIndex}
          underlineWidth={40}
          onPress={(_: string, tabIndex: number) => this.choose({ tabIndex })}
        />
        <DriverList
          list={this.list}
          styles={{ itemSeparator: { height: 12 } }}
          contentContainerStyle={styles.cards}
          renderItem={({ item: card }) => (
            <DPickUpCard
              data={card}
              onButtonPress={button => this.onButtonPress(button, card)}
              onChangeText={edited => this.type(card, edited)}
              onHeaderPress={this.serverJumpTo}
            />
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  cards: { paddingTop: 15 },
});
