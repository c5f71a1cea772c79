/*
 * Fetches the report when the page opens and shows the cover until it is there. Then the pages
 * take over, or the answer's view shows the failure. The music lies outside that switch, as a
 * sibling of the page's content, so turning pages doesn't touch it.
 */
import { LoopingSound } from '#/platform/ui/LoopingSound';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { MusicButton } from '#/ui/common/story/MusicButton';
import { CoverPage } from './CoverPage';
import { operations } from './operations';
import { picture } from './PicturePage';
import { ReportPages } from './ReportPages';
import { reportOf } from './records';

const { getAnnualReport } = callsOf(operations);

/** Tells the driver's year, page by page, with figures that count up and music. */
export default class SummaryPage extends PageBase<object, { isMusicOn: boolean }> {
  override state = { isMusicOn: true };

  /**
   * The defaults are filled in here, so whatever reads `value` finds every field of the report.
   */
  private readonly report = new Answer(async () => reportOf(await getAnnualReport()), true);

  override componentDidMount() {
    this.report.refresh();
  }

  override render() {
    const { isMusicOn } = this.state;
    // Before the answer there is no value, so both are undefined and neither sound nor switch is
    // drawn. Later it takes a name and an address. Switching off only pauses: the sound stays
    // mounted.
    const { driverName, backgroundMusicUrl } = this.report.value ?? {};
    // An answer without a name also gets the cover, without `onPress`, so it can't be opened.
    return (
      <View style={styles.page}>
        <DriverPage title="年终总结报告">
          {this.report.isLoading ? (
            <CoverPage />
          ) : (
            <AnswerView answer={this.report}>
              {report => (report.driverName ? <ReportPages report={report} /> : <CoverPage />)}
            </AnswerView>
          )}
        </DriverPage>
        {driverName && backgroundMusicUrl ? (
          <>
            <LoopingSound uri={encodeURI(backgroundMusicUrl)} paused={!isMusicOn} />
            <MusicButton
              isOn={isMusicOn}
              icon={picture(isMusicOn ? 'musie_open' : 'music_close')}
              onPress={() => this.setState({ isMusicOn: !isMusicOn })}
            />
          </>
        ) : null}
      </View>
    );
  }
}

const styles = CStyleSheet.create({ page: { flex: 1 } });
