import { useEffect, useState } from 'react';
import type { Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { confirm } from '#/ui/common/popups/confirm';
import {
  type DoorPhoto,
  NEW_STORE,
  type PhotoOnFile,
  type Rejection,
  Result,
  type StoreReview,
} from './records';
import { sendReview } from './review';

export interface AskedReview {
  companyId: Id;
  review: StoreReview;
  photo: PhotoOnFile;
  /** Hears whether something would be lost with the page. */
  onInput: (hasInput: boolean) => void;
  /** Whether the page holds more than the answer. */
  hasMoreInput?: boolean;
}

/** How a review is answered: with a photo of the store's door if it is new, or with why the store isn't passed. */
export function useReviewAnswer({ companyId, review, photo, onInput, hasMoreInput = false }: AskedReview) {
  const { askPage, finishPage } = usePageMoves();
  /** Stays here when the review that it was taken for is refused. */
  const [taken, setTaken] = useState<DoorPhoto>();
  const [isPassed, setPassed] = useState(false);
  const [rejection, setRejection] = useState<Rejection>({});

  const hasInput = hasMoreInput || taken !== undefined || Boolean(rejection.op_desc);
  useEffect(() => onInput(hasInput), [hasInput, onInput]);

  const [submit] = useState(() =>
    submitOnce(async (status: Result, ...[evidence, isOnFile]: [Rejection & DoorPhoto, boolean?]) => {
      const answer = await sendReview({ companyId, review, status, evidence, isOnFile });
      if (!answer) return;
      if (status !== Result.rejected) setPassed(true);
      await nativeBridge.alert({ msg: answer.msg || '提交成功' });
      finishPage();
    }),
  );

  return {
    taken,
    picture: taken?.op_facade || photo.pic,
    isPassed,
    rejection,
    setRejection,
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
      setTaken(fresh);
      await submit(Result.passed, { ...rejection, ...fresh });
    },
    async passAsHousehold(question: string) {
      if (await confirm(question, { title: '' })) await submit(Result.household, { ...rejection, ...taken });
    },
  };
}
