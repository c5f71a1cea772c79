import { observer } from 'mobx-react';
import { Component } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { mayVisit, mayVisitOr } from '#/features/sales/merchants/merchantDetail/shared/visitGate';
import { isYes } from '#/platform/numbers';
import { loading } from '#/shell/common/loading';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { takePhoto } from '#/shell/sales/photos/takePhoto';
import { imgUpload } from '#/shell/sales/photos/upload';
import { sessionInfo } from '#/shell/sales/session';
import { type PageMoves, withGoPage } from '#/shell/sales/withGoPage';
import { confirm } from '#/ui/common/popups/confirm';
import { colors } from '#/ui/common/theme/colors';
import { alertRange, hasPosition, locateVisit, placeFields, readDistance } from '../form/position';
import { openMerchant, VisitStatus } from '../openMerchant';
import type { VisitLocation } from '../VisitForm';
import type { SubmittedFields, VisitStore } from '../VisitStore';
import { compareDoorPhotos } from './compareDoorPhotos';
import { SummaryPopup } from './SummaryPopup';
import { VisitAction } from './VisitAction';
import { sendStep, tellVisitStatus } from './visitStatus';

interface Props {
  merchant: MerchantStore;
  visit: VisitStore;
  /** Of the button. */
  style?: StyleProp<ViewStyle>;
  /** Hears of each press with the button's text. */
  onPress?: (text: string) => void;
}

interface State {
  /** Of the visit that is to end with a summary. */
  ending?: SubmittedFields;
}

const BLUE = colors.blue;
const GREY = colors.grey;

const faces: Record<number, { text: string; color: string } | undefined> = {
  [VisitStatus.unavailable]: { text: '拍照签到', color: GREY },
  [VisitStatus.open]: { text: '拍照签到', color: BLUE },
  [VisitStatus.running]: { text: '结束拜访', color: colors.vermilion },
  [VisitStatus.done]: { text: '已拜访', color: GREY },
  [VisitStatus.elsewhere]: { text: '拍照签到', color: BLUE },
};

/** What the service answers to whoever wants to end a visit. */
const ENDED = 0;
const HAS_TASKS = 1001;
const WANTS_SUMMARY = 1002;

/** The button of a visit in two steps, which begins with a photo and is ended later. Managers don't visit. */
class VisitBar extends Component<Props & PageMoves, State> {
  override state: State = {};

  private readonly press = (text: string, status: number) => {
    this.props.onPress?.(text);
    if (status === VisitStatus.done) nativeBridge.showToast('今日已拜访');
    else if (status === VisitStatus.elsewhere) {
      nativeBridge.alert({
        title: '您当前有拜访正在进行中，结束后才能签到该商户',
        buttons: [{ name: '知道了', textColor: BLUE, key: 'confirm' }],
      });
    } else this.advance();
  };

  private readonly advance = submitOnce(async () => {
    if (!(await mayVisit())) return;
    const { visitStatus } = openMerchant(this.props.merchant);
    await (visitStatus === VisitStatus.running ? this.end() : this.begin());
  });

  /** Where the salesperson is; nothing when nobody knows, which he has been told then. */
  private async locate() {
    // Who has no position is too far away, so that somebody corrects his address.
    const { position = { lat: 0, lon: 0 } } = openMerchant(this.props.merchant);
    const location = await locateVisit(position);
    if (hasPosition(location)) return location;
    nativeBridge.alert({ title: '提示', msg: '没获取到定位信息，请检查定位' });
    return undefined;
  }

  private async begin() {
    const { merchant, visit, askPage } = this.props;
    const [location] = await loading.during(Promise.all([this.locate(), visit.checkApply()]));
    if (!location) return;
    if (visit.isCanEditAddress === 0 || !readDistance(location.distance).isOut) {
      await this.photograph(location);
      return;
    }
    const { photographCorrected } = this;
    alertRange(location, visit, {
      refresh: this.refresh,
      async correct() {
        if (await askPage('ViewCTEditAddress', { companyId: merchant.companyId })) photographCorrected();
      },
    });
  }

  private readonly refresh = submitOnce(async () => {
    if (!(await mayVisitOr(this.props.goBack))) return;
    nativeBridge.showToast('定位完成', 'success');
    await this.begin();
  });

  /** The corrected address is where the salesperson stands. */
  private readonly photographCorrected = submitOnce(() => {
    const { lat, lng, poi_address } = this.props.visit.formData.store_change;
    return this.photograph({ lat, lon: lng, address: poi_address });
  });

  private async photograph(location: VisitLocation) {
    const { merchant, visit, goPage, askPage } = this.props;
    const path = await takePhoto({
      imageParams: { compressImageQuality: 0.2, compressImageMaxHeight: 960 },
    });
    const imgPath = path && (await imgUpload(path));
    if (!imgPath) return;
    visit.setImages([imgPath]);
    const params = { companyId: merchant.companyId, imgPath, location };
    if (await askPage('ViewSignedVisitHome', params)) await compareDoorPhotos(merchant, goPage);
  }

  private async end() {
    const { merchant, visit, goPage } = this.props;
    const location = await loading.during(this.locate());
    if (!location) return;
    const fields = { comp_name: merchant.name, ...placeFields(location) };
    const answer = await sendStep(merchant, 'askToEnd', () => visit.saveVisitOff(fields), this.finish);
    if (!answer) return;
    const { code, msg = '' } = answer;
    if (code === ENDED) this.finish();
    else if (code === WANTS_SUMMARY) this.setState({ ending: fields });
    else if (code === HAS_TASKS && (await confirm(msg, { title: '', yes: '查看任务' }))) {
      goPage('ViewTaskToday', { companyId: merchant.companyId });
    }
  }

  private readonly endWith = submitOnce(async (hasContent: boolean) => {
    const { merchant, visit } = this.props;
    const { ending } = this.state;
    if (!ending) return;
    const isOver = await sendStep(merchant, 'end', () => visit.endVisit(ending, hasContent), this.finish);
    if (isOver) this.finish();
  });

  private readonly finish = (words?: string) => {
    const { merchant, visit } = this.props;
    this.close();
    visit.formDataInit();
    return tellVisitStatus(merchant, VisitStatus.done, words);
  };

  private readonly close = () => this.setState({ ending: undefined });

  override render() {
    const { merchant, visit, style } = this.props;
    const { visitStatus, isPublic, isLoaded } = openMerchant(merchant);
    const face = faces[visitStatus];
    if (sessionInfo.app.isManager || !face) return null;
    const isForbidden = isPublic && !isYes(sessionInfo.app.manageModel.pick_company);
    const isDisabled = !isLoaded || isForbidden || visitStatus === VisitStatus.unavailable;
    return (
      <>
        <VisitAction
          text={face.text}
          color={isDisabled ? GREY : face.color}
          disabled={isDisabled}
          style={style}
          onPress={() => this.press(face.text, visitStatus)}
        />
        <SummaryPopup
          // The visit may have ended on another page.
          visible={this.state.ending !== undefined && visitStatus === VisitStatus.running}
          visit={visit}
          onEnd={this.endWith}
          onClose={this.close}
        />
      </>
    );
  }
}

const WithMoves = withGoPage<Props>(observer(VisitBar));

export { WithMoves as VisitBar };
