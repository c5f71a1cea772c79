import { openPageWithUrl } from './containers';
import { ask } from './dialogs';

interface Refusal {
  alertTip?: string;
  alertMessage?: string;
  /** The link of the task's page. */
  actionContent?: string;
}

/** Tells that a task has to be done before the refused operation, and leads to it. */
export async function additionAlert(refusal: unknown) {
  const { alertTip, alertMessage, actionContent }: Refusal =
    typeof refusal === 'string' ? JSON.parse(refusal) : refusal;
  const { key } = await ask({
    kind: 'alert',
    titleDict: { title: alertTip || '提示' },
    msgDict: { msg: alertMessage || '请先完成附加任务' },
    buttons: [
      { name: '取消', key: 'cancel', textColor: '#999999' },
      { name: '去处理', key: 'confirm' },
    ],
  });
  if (key === 'confirm' && actionContent) openPageWithUrl(actionContent);
}
