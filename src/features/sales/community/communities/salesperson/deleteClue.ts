import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { confirm } from '#/ui/common/popups/confirm';
import { communityOperations } from '../operations';
import { type Clue, type ClueKind, isReviewed, keysOf } from '../shared/records';

const { deleteClue } = callsOf(communityOperations);

/** Deletes a clue that isn't under review, when the user is sure. Tells whether it was deleted. */
export async function askToDelete(clue: Clue, kind: ClueKind) {
  if (isReviewed(clue)) {
    nativeBridge.showToast('该状态下不可删除');
    return false;
  }
  if (!(await confirm('是否删除该客户线索？'))) return false;
  await deleteClue(keysOf(clue, kind));
  nativeBridge.showToast('删除成功', 'success');
  return true;
}
