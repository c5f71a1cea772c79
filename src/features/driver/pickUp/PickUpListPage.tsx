import dayjs from 'dayjs';
import { imgUrl } from '#/app/driver/images';
import { jumpTo } from '#/app/driver/jumpTo';
import { nativeBridge } from '#/app/driver/nativeBridge';
import { PageBase } from '#/app/driver/PageBase';
import { devicePosition } from '#/app/driver/position';
import { SelectCalendar } from '#/app/driver/widgets/SelectCalendar';
import { PagedList } from '#/app/shell/PagedList';
import { PagedListView } from '#/app/shell/PagedListView';
import { submitOnce } from '#/app/shell/submitOnce';
import { NavigationBar, PageView } from '#/common-components/layout';
import { confirm } from '#/common-components/popups';
import { CStyleSheet, FastImage, TouchableOpacity, View } from '#/common-components/primitives';
import { Tabs } from '#/common-components/tabs';
import { inject } from '#/platform/stores';
import { DPickUpCard } from './DPickUpCard';
import type { PickUpActions } from './feature';
import { cleanLine } from './quantity';
import type { PickUpButton, PickUpCardData, PickUpOiData } from './records';
import { openTransferPage } from './transferPage';

const TAB_PICK = 0;
const TAB_RETURN = 1;
const tabs = ['取件任务', '返仓交货'];

/** What the list shows: a tab and a day, in unix seconds. */
interface Choice {
  tabIndex: number;
  currentTime: number;
}

/** What the service needs to know of a goods line that was taken. */
function pickUpDetail({ detailType, omcItmeId, packingId, form = [] }: PickUpOiData) {
  const returned = form.findLast(({ key }) => key === 'returnNum');
  return { detailType, omcItmeId, packingId, ...(returned && { returnNum: returned.value }) };
}

/** The ids from the first one on; a later line without one leaves its place empty. */
function idsOf(lines: PickUpOiData[]) {
  const ids = lines.map(({ id }) => id ?? '');
  const known = ids.slice(ids.findIndex(id => id !== ''));
  return known.length === 1 ? known[0] : known.join(',');
}

/** The day's pick-ups at merchants, and the goods to hand in at the warehouse. */
class PickUpListPage extends PageBase<PickUpActions, Choice> {
  override state: Choice = {
    tabIndex: this.getParam('tab') === 'return' ? TAB_RETURN : TAB_PICK,
    currentTime: dayjs().startOf('day').unix(),
  };

  private readonly list = new PagedList<PickUpCardData, Choice>({
    end: 'first answer',
    load: async (_, { tabIndex, currentTime: deliveryTime }) => {
      const source =
        tabIndex === TAB_RETURN ? { sourceType: 2, ...(await devicePosition()) } : { sourceType: 1 };
      const request = { ...this.params, ...source, deliveryTime };
      const { pickUpList } = await this.props.pickUpAction.getPickUpListPromise<{
        pickUpList?: PickUpCardData[];
      }>(request);
      return pickUpList?.map(card => ({ ...card, oiList: card.oiList?.map(cleanLine) }));
    },
  });

  override componentDidMount() {
    this.whenShown(this.load);
  }

  private readonly load = () => this.list.show(this.state);

  private readonly confirmPick = submitOnce(async (card: PickUpCardData) => {
    if (!(await confirm('是否确认取件？'))) return;
    const { pickUpNo, taskbillNo } = card;
    // The driver may have typed quantities since the card was drawn.
    const { oiList = [] } = this.list.rows.find(row => row.pickUpNo === pickUpNo) ?? card;
    const pickUps = [{ pickUpDetails: oiList.map(pickUpDetail), pickUpNo }];
    await this.props.pickUpAction.confirmPickUpPromise({ ...this.params, pickUps, taskbillNo });
    nativeBridge.showToast('取件成功');
    this.list.reload();
  });

  private readonly driverDelivery = submitOnce(async (card: PickUpCardData) => {
    const { warehouseId, location, oiList = [] } = card;
    const request = { warehouseId, location, returnOrderItems: idsOf(oiList), ...(await devicePosition()) };
    await this.props.pickUpAction.driverDeliveryPromise({ ...this.params, ...request });
    nativeBridge.showToast('交货成功');
    this.list.reload();
  });

  private readonly onButtonPress = (button: PickUpButton, card: PickUpCardData) => {
    const { name, action_type, action_content } = button;
    if (action_type) this.serverJumpTo({ action_type, action_content });
    else if (name === '确认取件') this.confirmPick(card);
    else if (name === '交货') this.driverDelivery(card);
  };

  override render() {
    const { tabIndex, currentTime } = this.state;
    return (
      <PageView>
        <NavigationBar
          type="primary"
          showBottomBorder={false}
          onPressLeft={this.goBack}
          title={
            <SelectCalendar
              title="取件返仓"
              curTime={currentTime}
              selectCalendarData={day => this.setState({ currentTime: day }, this.load)}
            />
          }
          right={
            <View style={styles.icons}>
              <TouchableOpacity
                accessibilityLabel="扫码取件"
                onPress={() =>
                  jumpTo({ action_type: 'Page', action_content: 'kzapp://driver/ViewPickUpScan' })
                }
              >
                <FastImage style={styles.icon} source={{ uri: imgUrl('common/icon_scan') }} />
              </TouchableOpacity>
              <TouchableOpacity accessibilityLabel="转交任务" onPress={openTransferPage}>
                <FastImage style={styles.icon} source={{ uri: imgUrl('common/icon_transfer_white') }} />
              </TouchableOpacity>
            </View>
          }
        />
        <Tabs
          tabs={tabs}
          activeTab={tabIndex}
          activeTextColor="$primary_color"
          underlineWidth={40}
          onPress={(_: string, index: number) => this.setState({ tabIndex: index }, this.load)}
        />
        <PagedListView
          list={this.list}
          style={styles.list}
          renderItem={({ item: card }) => (
            <DPickUpCard
              data={card}
              onButtonPress={button => this.onButtonPress(button, card)}
              onChangeText={edited => this.list.replace(card, edited)}
              onHeaderPress={({ actionType, actionContent }) =>
                jumpTo({ action_type: actionType, action_content: actionContent })
              }
            />
          )}
        />
      </PageView>
    );
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpListPage);

const styles = CStyleSheet.create({
  icons: { flexDirection: 'row' },
  icon: { width: 22, height: 22, marginLeft: 12 },
  list: { flex: 1, marginTop: 15 },
});
