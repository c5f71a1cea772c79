import { CodeCard } from '#/features/driver/branchReceiving/shared/CodeCard';
import type { PageParams } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/driver/feature';
import { devicePosition } from '#/shell/driver/position';
import { ScanPage } from '#/shell/driver/ScanPage';
import type { ServerActionFields } from '#/shell/driver/widgets/serverRecords';
import click, { ViewInspectionScan } from '#/telemetry/driver/spms';
import { confirm } from '#/ui/common/popups/confirm';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { CounterRow } from '../receiving/CounterRow';
import { inspectionOperations } from './operations';
import type { InspectionScanAnswer, SpotCheckAlert, WeightContent } from './records';
import { showWeightInspection } from './showWeightInspection';
import { receiverAllGoods, runStep, showSpotCheck } from './steps';

const { getInspectionNum, inspectionScanGoods } = callsOf(inspectionOperations);

/** Receives parcels by scanning them; some the service wants weighed or counted first. */
export default class InspectionScanPage extends ScanPage<InspectionScanAnswer, PageParams> {
  readonly title = '扫码收货';
  override readonly speaks = true;
  override readonly keepsCard = true;
  /** Sent again when the driver comes back from another page: he may have dealt with what it asked for. */
  private scanCode = '';
  private wasCovered = false;
  /** The next answer follows from what the driver did on the screen, so the phone needn't call him. */
  private isQuiet = false;

  override componentDidMount() {
    super.componentDidMount();
    this.whenCovered(() => {
      this.wasCovered = true;
    });
    this.whenShown(() => {
      this.loadCount();
      if (this.wasCovered && this.scanCode) {
        this.isQuiet = true;
        this.check(this.scanCode);
      }
      this.wasCovered = false;
    });
  }

  private readonly loadCount = submitOnce(async () => {
    const inspection = await getInspectionNum(this.params);
    this.setState(({ scanResultCard }) => ({ scanResultCard: { ...scanResultCard, inspection } }));
  });

  async send(codeStr: string, more: object) {
    this.scanCode = codeStr;
    const request = { ...this.params, codeStr, ...(await devicePosition()), checkWeight: 0, ...more };
    const answer = await inspectionScanGoods(request);
    if (!answer?.inspection) throw new Error('The answer to a code is incomplete');
    return answer;
  }

  override tell(answer?: InspectionScanAnswer) {
    const { isQuiet } = this;
    this.isQuiet = false;
    if (answer && answer.responseType !== 2) this.ask(answer.alertResponse).catch(reportFault);
    else if (!isQuiet) super.tell(answer);
  }

  /** The camera still sees the parcel that this is about, and would ask again and again. */
  private async ask(alert: SpotCheckAlert | undefined) {
    this.setState({ isScan: false });
    if (!(await showSpotCheck(alert, button => this.goOn(button)))) this.scanOn();
  }

  private goOn(button: ServerActionFields, isQuiet = false) {
    this.scanOn();
    runStep(button, { weigh: content => this.weigh(content, isQuiet), receiveAll: this.receiveAll });
  }

  private readonly weigh = submitOnce(async (content: WeightContent, isQuiet: boolean) => {
    this.setState({ isScan: false });
    const checkWeight = await showWeightInspection(content);
    this.scanOn();
    if (!checkWeight) return;
    this.isQuiet = isQuiet;
    await this.check('', { ...content, checkWeight });
  });

  private readonly receiveAll = submitOnce(async (content: object) => {
    const question = '点击确认后可对该供应商货品批量收货完成，是否确认收货';
    if (!(await confirm(question, { title: '温馨提示' }))) return;
    this.setState(({ scanResultCard }) => ({ scanResultCard: { inspection: scanResultCard?.inspection } }));
    const request = { ...this.params, ...content, ...(await devicePosition()) };
    await receiverAllGoods(request);
  });

  override renderCard({ responseType, scanResult }: InspectionScanAnswer) {
    if (responseType !== 2) return null;
    const onOpen = () => click(ViewInspectionScan.clickScanCard);
    return <CodeCard answer={scanResult} onOpen={onOpen} buttonClick={button => this.goOn(button, true)} />;
  }

  override render() {
    return (
      <View style={styles.page}>
        {super.render()}
        <CounterRow
          label="已抽检包裹缺货量"
          counter={this.state.scanResultCard?.inspection}
          onPress={this.serverJumpTo}
          style={styles.bar}
          textStyle={styles.text}
        />
      </View>
    );
  }
}

const styles = CStyleSheet.create({
  page: { flex: 1, paddingBottom: bottomHeight, backgroundColor: colors.black },
  bar: { backgroundColor: colors.black },
  text: { color: colors.white },
});
