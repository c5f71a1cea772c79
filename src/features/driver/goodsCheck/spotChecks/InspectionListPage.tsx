import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { QRCode } from '#/platform/ui/QRCode';
import { submitOnce, submitOnceFor } from '#/shell/common/submitOnce';
import { announce } from '#/shell/driver/announce';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import type { ServerActionFields, ServerButton } from '#/shell/driver/widgets/serverRecords';
import click, { ViewInspection } from '#/telemetry/driver/spms';
import { KZModal } from '#/ui/common/KZModal';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { ReceivingListPage } from '../receiving/ReceivingListPage';
import { inspectionOperations } from './operations';
import type { InspectionScanAnswer, SpotCheckAlert, WeightContent } from './records';
import { showWeightInspection } from './showWeightInspection';
import { receiverAllGoods, runStep, showSpotCheck } from './steps';

const {
  getInspectionCheckContainerList,
  getInspectionFilter,
  inspectionDeliverOver,
  inspectionScanGoods,
  weightSpection,
} = callsOf(inspectionOperations);

function showCode(value: string) {
  KZModal.alert(
    '换绑二维码',
    <View style={styles.code}>
      <QRCode value={value} size={150} />
    </View>,
  );
}

/** What tells rows apart. */
const contentOf = (content: WeightContent) => content;

/** The suppliers whose goods are received with spot checks of weight and quantity. */
export default class InspectionListPage extends ReceivingListPage {
  get calls() {
    return {
      list: getInspectionCheckContainerList,
      filter: getInspectionFilter,
      deliverOver: inspectionDeliverOver,
    };
  }

  check = (codeStr: string, content: object) => this.checkCode(content, { codeStr, checkWeight: 0 });

  private async checkCode(content: object, own: { codeStr?: string; checkWeight: Figure }) {
    // A weight goes with the code that its content names, if any.
    const request = { codeStr: '', ...(await this.request(content)), ...own };
    let answer: InspectionScanAnswer | undefined;
    try {
      answer = await inspectionScanGoods(request);
    } catch (failure) {
      const refusal = failure as (SpotCheckAlert & { responseType?: number }) | undefined;
      if (refusal?.responseType === 1 || refusal?.responseType === 2) this.showAlert(refusal);
      else announce();
      throw failure;
    }
    if (!answer) announce();
    else if (answer.responseType === 2) {
      this.result.current?.show(answer.scanResult);
      announce(answer);
    } else {
      this.result.current?.show(undefined);
      this.showAlert(answer.alertResponse);
    }
    this.reloadAll();
  }

  private readonly weigh = submitOnceFor(contentOf, async (content: WeightContent) => {
    const checkWeight = await showWeightInspection(content);
    if (checkWeight) await this.checkCode(content, { checkWeight });
  });

  /** For goods that no code has asked to be weighed. */
  private readonly clickWeightInspection = submitOnceFor(contentOf, async (content: WeightContent) => {
    const checkWeight = await showWeightInspection(content);
    if (!checkWeight) return;
    try {
      const request = { ...(await this.request(content)), checkWeight };
      const answer = await weightSpection(request);
      this.result.current?.show(undefined);
      if (answer?.success !== 2) this.showAlert(answer);
      else if (!isEmpty(answer.voiceMsg)) nativeBridge.callNativeVoiceSpeak(answer.voiceMsg);
      this.reloadAll();
    } catch (failure) {
      announce();
      throw failure;
    }
  });

  private readonly receiveAll = submitOnce(async (content: object) => {
    await receiverAllGoods(await this.request(content));
    await this.reloadAll();
  });

  private readonly goOn = (button: ServerActionFields) =>
    runStep(button, { weigh: this.weigh, receiveAll: this.receiveAll });

  private showAlert(alert?: SpotCheckAlert) {
    showSpotCheck(alert, this.goOn);
  }

  protected override onCardButton = this.goOn;

  protected override otherButton(button: ServerButton) {
    if (String(button.actionContent).includes('ViewInspectionScan')) click(ViewInspection.clickScan);
    if (button.actionType === 'showCode') showCode(button.actionContent);
    else runStep(button, { weigh: this.clickWeightInspection, receiveAll: this.receiveAll });
  }
}

const styles = CStyleSheet.create({ code: { padding: 12, backgroundColor: colors.white } });
