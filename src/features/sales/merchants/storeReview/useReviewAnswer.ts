import { useState } from 'react';
import type { Id } from '#/platform/navigation';
import { useSubmission } from '#/shell/common/useSubmission';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { confirm } from '#/ui/common/popups/confirm';
import { type DoorPhoto, NEW_STORE, type Rejection, Result } from './records';
import { type ReviewWithPhoto, sendReview } from './review';

/** What the page holds of the answer. */
export interface ReviewInput {
  /** Stays here when the review that it was taken for is refused. */
  taken?: DoorPhoto;
  rejection: Rejection;
}

export const hasReviewInput = ({ taken, rejection }: ReviewInput) =>
  taken !== undefined || Boolean(rejection.op_desc);

export interface AskedReview {
  companyId: Id;
  /** As the service has it now. */
  loaded: ReviewWithPhoto;
  input: ReviewInput;
  onChange: (part: Partial<ReviewInput>) => void;
}

/** How a review is answered: with a photo of the store's door if it is new, or with why the store isn't passed. */
export function useReviewAnswer({ companyId, loaded, input, onChange }: AskedReview) {
  const { askPage, finishPage } = usePageMoves();
  const { taken, rejection } = input;
  const [isPassed, setPassed] = useState(false);
  // Stays on show until the page closes: once its answer is stored, the service has nothing to review any more.
  const [answered, setAnswered] = useState<ReviewWithPhoto>();
  const { review, photo } = answered ?? loaded;

  const { submit } = useSubmission(
    async (status: Result, evidence: Rejection & DoorPhoto, isOnFile?: boolean) => {
      setAnswered({ review, photo });
      let answer: Awaited<ReturnType<typeof sendReview>>;
      try {
        answer = await sendReview({ companyId, review, status, evidence, isOnFile });
      } finally {
        if (!answer) setAnswered(undefined);
      }
      if (!answer) return;
      if (status !== Result.rejected) setPassed(true);
      await nativeBridge.alertInTurn({ msg: answer.msg || '提交成功' });
      finishPage();
    },
  );

  return {
    review,
    photo,
    taken,
    picture: taken?.op_facade || photo.pic,
    isPassed,
    reject: () => submit(Result.rejected, { ...rejection, ...taken }),
    pass() {
      const { pic, shot_lat, shot_lng } = photo;
      if (taken || Number(review.object_type) !== NEW_STORE)
        return submit(Result.passed, { ...rejection, ...taken });
      return submit(Result.passed, { op_facade: pic, shot_lat, shot_lng }, true);
    },
    async takePhoto() {
      const fresh = await askPage('StorePhoto');
      if (!fresh) return;
      onChange({ taken: fresh });
      await submit(Result.passed, { ...rejection, ...fresh });
    },
    async passAsHousehold(question: string) {
      if (await confirm(question, { title: '' })) await submit(Result.household, { ...rejection, ...taken });
    },
  };
}
