import { confirm } from '#/ui/common/popups/confirm';

/** Leaves a page with a form: at once when nothing would be lost with it, else when the user has agreed. */
export async function leaveInput(hasInput: boolean, leave: () => void, title = '确定要离开？') {
  if (!hasInput || (await confirm('离开后目前填写的内容将不被保留', { title }))) leave();
}
