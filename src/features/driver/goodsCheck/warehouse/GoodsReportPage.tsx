import type { ReactNode } from 'react';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import type { TaskAnswer, TaskRequest } from '#/shell/driver/additionalTask/records';
import { submitAdditionalTask } from '#/shell/driver/additionalTask/submitAdditionalTask';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { type ServerForm, ServerFormPage } from '#/shell/driver/ServerFormPage';
import { type NavigationButton, NavigationIconView } from '#/shell/driver/widgets/NavigationIconView';

interface ReportAnswer extends ServerForm {
  navigationButtons?: NavigationButton[];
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
    this.keepRows(this.list);
    this.list.refresh();
  }

  private readonly change = (changes: Partial<Draft>) => {
    const [draft] = this.list.rows;
    this.list.edit(draft, { ...draft, ...changes });
  };

  private readonly submit = async (content: object) => {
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
      page: this.props.navigation,
    });
  };

  override render() {
    const { navigationButtons } = this.list.rest ?? {};
    return (
      <ServerFormPage
        title={this.title}
        right={<NavigationIconView data={navigationButtons} onPress={this.serverJumpTo} />}
        submitType={this.submitType}
        onSubmit={this.submit}
        list={this.list}
        renderItem={({ item }) => <>{this.renderForm(item, this.change)}</>}
      />
    );
  }
}
