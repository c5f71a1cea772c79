import { confirm } from '#/ui/common/popups/confirm';
import type { ServerActionFields } from '../widgets/serverRecords';

/** A question that a service puts before a press, with what the press does after a yes. */
interface Question {
  title?: string;
  message?: string;
  submitTitle?: string;
  submitActionType?: string;
  submitActionContent?: ServerActionFields['actionContent'];
  cancelTitle?: string;
}

/** What a pressed button does, once its question, if there is one, is answered with yes; otherwise nothing. */
export async function confirmedButton(button: ServerActionFields): Promise<ServerActionFields | undefined> {
  if (button.actionType !== 'customAlert') return button;
  const { title, message = '', submitTitle, cancelTitle, ...then }: Question = button.actionContent ?? {};
  if (!(await confirm(message, { title, yes: submitTitle, no: cancelTitle }))) return undefined;
  return confirmedButton({ actionType: then.submitActionType, actionContent: then.submitActionContent });
}
