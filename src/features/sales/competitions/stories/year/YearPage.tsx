import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { StoryPager } from '#/ui/common/story/StoryPager';
import { storyOperations, type YearReport } from '../operations';
import { ChapterPage, CoverPage, EndPage } from './pages';
import { chaptersOf, type YearFigures } from './yearStory';

const { getBdYearData } = callsOf(storyOperations);

const isThere = ({ is_new = 0 }: YearReport) => Number(is_new) === 0;

/** Tells a salesperson the story of his year. */
export default class YearPage extends PageBase {
  private readonly report = new Answer<YearReport>(async () => {
    const report = await getBdYearData();
    if (!isThere(report)) this.leave(report).catch(reportFault);
    return report;
  }, true);

  override componentDidMount() {
    this.keepFresh(this.report);
    this.report.refresh();
  }

  private async leave({ is_new_mes }: YearReport) {
    await nativeBridge.alert({ msg: is_new_mes });
    this.goBack();
  }

  override render() {
    return (
      <SalesPage title="年度工作报告">
        <AnswerView answer={this.report}>
          {report => isThere(report) && <Story year={report.info} />}
        </AnswerView>
      </SalesPage>
    );
  }
}

/** A year of which nothing is known has no chapters. */
function Story({ year }: { year?: YearFigures }) {
  const chapters = year ? chaptersOf(year) : [];
  const last = chapters.length + 1;
  return (
    <StoryPager
      infinity
      length={last + 1}
      draw={page => {
        if (page === 0) return <CoverPage />;
        return page === last ? <EndPage /> : <ChapterPage chapter={chapters[page - 1]} />;
      }}
    />
  );
}
