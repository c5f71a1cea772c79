import { Answer } from '#/shell/common/Answer';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { StoryPager } from '#/ui/common/story/StoryPager';
import { storyOperations, type YearReport } from '../operations';
import { ChapterPage, CoverPage, EndPage } from './pages';
import { chaptersOf } from './yearStory';

const { getBdYearData } = callsOf(storyOperations);

/** Tells a salesperson the story of his year. */
export default class YearPage extends PageBase {
  private readonly report = new Answer<YearReport>(() => getBdYearData(), true);

  override componentDidMount() {
    this.keepFresh(this.report);
    this.load().catch(reportFault);
  }

  private async load() {
    const { is_new = 0, is_new_mes } = await this.report.known();
    if (Number(is_new) === 0) return;
    await nativeBridge.alert({ msg: is_new_mes });
    this.goBack();
  }

  override render() {
    const chapters = chaptersOf(this.report.value?.info ?? {});
    const last = chapters.length + 1;
    return (
      <SalesPage title="年度工作报告">
        <StoryPager
          infinity
          length={last + 1}
          draw={page => {
            if (page === 0) return <CoverPage />;
            return page === last ? <EndPage /> : <ChapterPage chapter={chapters[page - 1]} />;
          }}
        />
      </SalesPage>
    );
  }
}
