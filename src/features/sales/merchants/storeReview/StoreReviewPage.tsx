import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { isEmpty } from '#/platform/functions';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { isOpen } from './records';
import { loadReview, loadReviewWithPhoto, type ReviewParams } from './review';
import { StoreReviewForm } from './StoreReviewForm';

/** Asks whether a new store is real, or whether what a merchant has changed is right. */
export default class StoreReviewPage extends PageBase<ReviewParams, { hasInput: boolean }> {
  override state = { hasInput: false };

  private readonly companyId = this.getParam('companyId');

  override componentDidMount() {
    this.checkParams(['companyId']);
  }

  private readonly loadReview = () => loadReview(this.params);
  private readonly load = () => loadReviewWithPhoto(this.params);
  private readonly keepInput = (hasInput: boolean) => this.setState({ hasInput });

  override render() {
    if (isEmpty(this.companyId)) return null;
    return (
      <FormCardPage noBtn hasInput={this.state.hasInput}>
        <AnswerView isLasting load={this.load}>
          {({ review, photo }) =>
            isOpen(review) ? (
              <StoreReviewForm
                companyId={this.companyId}
                review={review}
                photo={photo}
                reload={this.loadReview}
                onInput={this.keepInput}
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
