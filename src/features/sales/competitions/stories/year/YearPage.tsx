/*
 * Loads the report of the year and tells it as a story, or shows the reason why there is none and
 * closes the page. AnswerView hands the loaded report on, and is_new decides between the two ways.
 * NoStory draws nothing and serves only to call leave at the right moment.
 */
import { useContext, useEffect } from 'react';
import { CurrentPage } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { StoryPager } from '#/ui/common/story/StoryPager';
import { storyOperations, type YearReport } from '../operations';
import { ChapterPage, CoverPage, EndPage } from './pages';
import { chaptersOf, type YearFigures } from './yearStory';

const { getBdYearData } = callsOf(storyOperations);

/**
 * A missing is_new counts as 0, so the report is taken to be there; Number lets the string '0'
 * pass as well.
 */
const isThere = ({ is_new = 0 }: YearReport) => Number(is_new) === 0;

/** Tells a salesperson the story of his year. */
export default class YearPage extends PageBase {
  private readonly report = new Answer<YearReport>(() => getBdYearData(), true);

  override componentDidMount() {
    this.keepFresh(this.report);
    this.report.refresh();
  }

  private readonly leave = async () => {
    // Waits for the alert, so that the page does not close under its message.
    await nativeBridge.alertInTurn({ msg: this.report.value?.is_new_mes });
    this.finishPage();
  };

  override render() {
    return (
      <SalesPage title="年度工作报告">
        <AnswerView answer={this.report}>
          {report => (isThere(report) ? <Story year={report.info} /> : <NoStory onShow={this.leave} />)}
        </AnswerView>
      </SalesPage>
    );
  }
}

/** The answer may come when the user has gone on: he is told while he looks at the page. */
function NoStory({ onShow }: { onShow: () => void }) {
  const page = useContext(CurrentPage);
  // The effect returns what addListener gives back, so the listener goes with the component. Since
  // leave is a field and keeps its identity, a new render does not subscribe again.
  useEffect(() => page?.addListener('focus', onShow), [page, onShow]);
  return null;
}

/** A year of which nothing is known has no chapters. */
function Story({ year }: { year?: YearFigures }) {
  const chapters = year ? chaptersOf(year) : [];
  // Four chapters make this 5 and the length 6; with no chapters it is 1, and the cover is
  // followed directly by the end.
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
