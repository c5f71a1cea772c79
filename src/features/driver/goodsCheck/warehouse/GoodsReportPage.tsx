import type { ReactNode } from 'react';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { type NavigationButton, NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';
import type { ServerButton, ServerButtonGrid } from '#/shell/driver/widgets/serverRecords';

interface ReportAnswer {
  titleName?: string;
  navigationButtons?: NavigationButton[];
  handleButtons?: ServerButtonGrid;
}

/** An additional task in which the driver reports what is wrong with one kind of goods. */
export abstract class GoodsReportPage<Answer extends ReportAnswer, Draft> extends PageBase<
  object,
  { answer: ReportAnswer }
> {
  abstract readonly title: string;
  /** The type of the button that sends the report. */
  abstract readonly submitType: string;
  protected abstract load(request?: PageParams): Promise<Answer | undefined>;
  protected abstract draftOf(answer: Answer): Draft;
  protected abstract renderForm(draft: Draft, change: (changes: Partial<Draft>) => void): ReactNode;
  /** What the driver still has to fill in. */
  protected abstract complaint(draft: Draft): string | undefined;
  protected abstract formOf(draft: Draft): object;
  protected abstract send(request: TaskRequest): Promise<TaskAnswer | undefined>;

  /** Holds the one report. */
  private readonly list = new PagedList<Draft, undefined, ReportAnswer>({
    end: 'first answer',
    load: async () => {
      const answer = await this.load(this.params);
      return { rows: answer && [this.draftOf(answer)], rest: answer };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly change = (changes: Partial<Draft>) => {
    const [draft] = this.list.rows;
    this.list.edit(draft, { ...draft, ...changes });
  };

  private readonly submit = submitOnce(async (content: object) => {
    const [draft] = this.list.rows;
    const complaint = this.complaint(draft);
    if (complaint) {
      nativeBridge.showToast(complaint);
      return;
    }
    await submitAdditionalTask({
      params: { ...this.params, ...content },
      form: this.formOf(draft),
      position: 'none',
      send: request => this.send(request),
      leave: this.finishPage,
    });
  });

  private readonly onBottomButton = (button: ServerButton) => {
    if (button.actionType === this.submitType) this.submit(button.actionContent);
    else this.serverJumpTo(button);
  };

  override render() {
    const { titleName = this.title, navigationButtons, handleButtons } = this.list.rest ?? {};
    return (
      <DriverPage
        title={titleName}
        right={<NavigationIconView data={navigationButtons} onPress={this.serverJumpTo} />}
        hasInput={this.list.hasInput}
      >
        <DriverList list={this.list} renderItem={({ item }) => <>{this.renderForm(item, this.change)}</>} />
        <BottomButtons buttons={handleButtons} onPress={this.onBottomButton} />
      </DriverPage>
    );
  }
}
