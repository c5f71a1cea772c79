import { confirm } from '#/ui/common/popups/confirm';
import { hasInput } from '../VisitForm';
import type { VisitStore } from '../VisitStore';

/** Leaves a form: at once when nothing would be lost with it, else when the salesperson has agreed. */
export async function leaveForm(visit: VisitStore, leave: () => void, title = '确定要离开拜访？') {
  if (hasInput(visit.formData) && !(await confirm('离开后目前填写的内容将不被保留', { title }))) return;
  visit.formDataInit();
  leave();
}
