import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { isOpen, type Rejection } from './records';
import { loadReviewWithPhoto, type ReviewParams } from './review';
import { StoreReviewForm } from './StoreReviewForm';
import { hasReviewInput, type ReviewInput } from './useReviewAnswer';

interface State extends ReviewInput {
  /** Why stores that look like it would be closed, by their ids. */
  closing: Record<Id, Rejection>;
}

/** Asks whether a new store is real, or whether what a merchant has changed is right. */
export default class StoreReviewPage extends PageBase<ReviewParams, State> {
  override state: State = { taken: undefined, rejection: {}, closing: {} };

  private readonly companyId = this.getParam('companyId');

  private readonly loaded = new Answer(() => loadReviewWithPhoto(this.params));

  override componentDidMount() {
    this.checkParams(['companyId'], this.loaded.refresh);
    this.keepState(`review ${this.companyId}/${this.getParam('task_id') || this.getParam('objectType')}`);
  }

  private readonly change = (part: Partial<ReviewInput>) => this.setState(held => ({ ...held, ...part }));
  private readonly changeClosing = (id: Id, reason: Rejection) =>
    this.setState(({ closing }) => ({ closing: { ...closing, [id]: reason } }));

  override render() {
    const { closing } = this.state;
    const hasInput = hasReviewInput(this.state) || Object.values(closing).some(({ op_desc }) => op_desc);
    return (
      <FormCardPage noBtn hasInput={hasInput && isOpen(this.loaded.value?.review)}>
        <AnswerView answer={this.loaded}>
          {loaded => (
            <StoreReviewForm
              companyId={this.companyId}
              loaded={loaded}
              reload={this.loaded.reload}
              input={this.state}
              onChange={this.change}
              closing={closing}
              onChangeClosing={this.changeClosing}
            />
          )}
        </AnswerView>
      </FormCardPage>
    );
  }
}
