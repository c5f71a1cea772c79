import { StyleSheet, View } from 'react-native';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { addPageTracer } from '#/telemetry/pageNames';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { activityOperations } from '../operations';
import type { GrabActivity, GrabTarget, TakenTarget } from '../records';
import { popupResult, popupRules } from './grabPopups';
import { TakenTargetView } from './TakenTargetView';
import { TargetOffers } from './TargetOffers';
import {
  activityState,
  clicks,
  grabColors,
  listStyles,
  REACHED,
  RECEIVED,
  statusOf,
  statusText,
  TAKEN,
} from './targets';

const { grabTakeList, grabMsgList, grabTake, grabReceive } = callsOf(activityOperations);

/** A target for the day: the salesperson takes one, follows it and receives its reward. */
export default class GrabPage extends PageBase {
  private readonly position_id = sessionInfo.app.position_id;
  private isReported = false;
  private readonly news = new Answer(() => grabMsgList());
  private readonly list = new PagedList<GrabActivity>({
    end: 'first answer',
    load: async () => {
      const activity = await grabTakeList();
      this.tellOf(activity);
      return activity.page_status === undefined ? [] : [activity];
    },
  });

  override componentDidMount() {
    addPageTracer(this, { position_id: this.position_id });
    this.keepFresh(this.news);
    this.news.refresh();
    this.list.refresh();
  }

  private tellOf(activity: GrabActivity) {
    const { position_id } = this;
    if (!this.isReported) {
      this.clickTrace(clicks.pageStatus, { position_id, activity_state: activityState(activity) });
      this.isReported = true;
    }
    if (!this.props.navigation.isFocused()) return;
    const target = activity.current?.[0];
    popupResult(target, {
      onShown: take_status => this.clickTrace(clicks.showDialog, { take_status }),
      onButton: take_status => this.clickTrace(clicks.dialogButton, { take_status }),
      receive: () => this.receive(target, this.openPoster),
    }).catch(reportFault);
  }

  private readonly openPoster = (target?: TakenTarget) =>
    this.goPage('ViewGrabTaskShare', { target_id: target?.target_id });

  private readonly receive = submitOnce(
    async (target?: TakenTarget, next?: (target?: TakenTarget) => void) => {
      const text = await grabReceive({ target_id: target?.target_id });
      await nativeBridge.showToast(text, 'success');
      this.list.reload();
      next?.(target);
    },
  );

  private readonly grab = submitOnce(async ({ target_ident }: GrabTarget) => {
    const { position_id } = this;
    const text = await grabTake({ target_ident });
    this.clickTrace(clicks.getTaskSuccess, { position_id });
    nativeBridge.showToast(text);
    this.list.reload();
  });

  private readonly askToGrab = async (target: GrabTarget) => {
    this.clickTrace(clicks.getTask, { position_id: this.position_id });
    const key = await nativeBridge.alert({
      title: '确定要抢该项任务吗？',
      msg: '每日仅可抢一项任务，成功后不能更改',
      buttons: [
        { name: '马上抢', key: 'confirm', textColor: colors.blue, fontSize: 16 },
        { name: '再想想', key: 'cancel', textColor: colors.grey, fontSize: 16 },
      ],
    });
    if (key === 'confirm') this.grab(target);
  };

  private readonly pressTarget = (target: TakenTarget) => {
    if (statusOf(target) === REACHED) {
      this.clickTrace(clicks.receiveCurrentTask);
      this.receive(target, this.openPoster);
    } else {
      this.clickTrace(clicks.shareCurrentTask);
      this.openPoster(target);
    }
  };

  private readonly pressHistory = (target: TakenTarget) => {
    const status = statusOf(target);
    if (![REACHED, RECEIVED].includes(status)) return;
    this.clickTrace(clicks.shareOrGet, { button_name: statusText(status) });
    if (status === REACHED) this.receive(target);
    else this.openPoster(target);
  };

  override render() {
    const { value: news = [] } = this.news;
    return (
      <View style={styles.page}>
        <PageHeader
          dark
          title="6.6 Fenmarl节"
          right="活动规则"
          onPressRight={popupRules}
          style={styles.header}
        />
        <SalesList
          list={this.list}
          loadAllText=""
          styles={listStyles}
          renderItem={({ item }) =>
            Number(item.page_status) === TAKEN ? (
              <TakenTargetView
                activity={item}
                news={news}
                onPressTarget={this.pressTarget}
                onPressHistory={this.pressHistory}
              />
            ) : (
              <TargetOffers
                activity={item}
                onGrab={this.askToGrab}
                openHistory={() => this.goPage('ViewTaskHistoryList')}
                onStart={this.list.renew}
              />
            )
          }
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: grabColors.page },
  header: { backgroundColor: grabColors.page },
});
