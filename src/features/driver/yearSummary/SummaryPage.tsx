import { LoopingSound } from '#/platform/ui/LoopingSound';
import { reportFault } from '#/shell/common/reportFault';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { CoverPage } from './CoverPage';
import { MusicButton } from './MusicButton';
import { operations } from './operations';
import { ReportPages } from './ReportPages';
import { type AnnualReport, reportOf } from './records';

const { getAnnualReport } = callsOf(operations);

interface State {
  report: AnnualReport;
  isMusicOn: boolean;
}

/** Tells the driver's year, page by page, with figures that count up and music. */
export default class SummaryPage extends PageBase<object, State> {
  override state: State = { report: reportOf(), isMusicOn: true };

  override componentDidMount() {
    this.load().catch(reportFault);
  }

  private async load() {
    const answer = await getAnnualReport();
    this.setState({ report: reportOf(answer) });
  }

  override render() {
    const { report, isMusicOn } = this.state;
    const { driverName, backgroundMusicUrl } = report;
    const hasMusic = Boolean(driverName && backgroundMusicUrl);
    return (
      <View style={styles.page}>
        <DriverPage title="年终总结报告">
          {driverName ? <ReportPages report={report} /> : <CoverPage />}
        </DriverPage>
        {hasMusic && (
          <>
            <LoopingSound uri={encodeURI(backgroundMusicUrl)} paused={!isMusicOn} />
            <MusicButton isOn={isMusicOn} onPress={() => this.setState({ isMusicOn: !isMusicOn })} />
          </>
        )}
      </View>
    );
  }
}

const styles = CStyleSheet.create({ page: { flex: 1 } });
