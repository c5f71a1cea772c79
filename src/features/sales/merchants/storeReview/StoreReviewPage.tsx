import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { isOpen, type Rejection } from './records';
import { loadReview, loadReviewWithPhoto, type ReviewParams } from './review';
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

  override componentDidMount() {
    this.checkParams(['companyId']);
    this.keepState(`review ${this.companyId}/${this.getParam('task_id') || this.getParam('objectType')}`);
  }

  private readonly loadReview = () => loadReview(this.params);
  private readonly load = () => loadReviewWithPhoto(this.params);
  private readonly change = (part: Partial<ReviewInput>) => this.setState(held => ({ ...held, ...part }));
  private readonly changeClosing = (id: Id, reason: Rejection) =>
    this.setState(({ closing }) => ({ closing: { ...closing, [id]: reason } }));

  override render() {
    if (isEmpty(this.companyId)) return null;
    const { closing } = this.state;
    const hasInput = hasReviewInput(this.state) || Object.values(closing).some(({ op_desc }) => op_desc);
    return (
      <FormCardPage noBtn hasInput={hasInput}>
        <AnswerView isLasting load={this.load}>
          {({ review, photo }) =>
            isOpen(review) ? (
              <StoreReviewForm
                companyId={this.companyId}
                review={review}
                photo={photo}
                reload={this.loadReview}
                input={this.state}
                onChange={this.change}
                closing={closing}
                onChangeClosing={this.changeClosing}
              />
            ) : (
              <EmptyPlaceholder tip="没有待审核信息" />
            )
          }
        </AnswerView>
      </FormCardPage>
    );
  }
}
