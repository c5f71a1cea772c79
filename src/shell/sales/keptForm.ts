import { createQueue } from '#/platform/queue';
import { getText, removeItem, setText } from '#/platform/storage';
import { aesDecrypt, aesEncrypt } from '#/shell/common/salts';
import { whoWorks } from './session';

const KEY = 'keptForms';
/** Which of the salts hides them: forms hold names and numbers of people. */
const SALT = 0;

interface Kept {
  user: string;
  forms: Record<string, unknown>;
}

const inTurn = createQueue();

/** Of another user nothing is left. */
async function formsOf(user: string): Promise<Kept['forms']> {
  const text = await getText(KEY);
  if (!text) return {};
  try {
    const kept: Kept = JSON.parse(aesDecrypt(text, SALT));
    if (kept.user === user) return kept.forms;
  } catch (failure) {
    console.log(failure);
  }
  await removeItem(KEY);
  return {};
}

/**
 * Keeps a form on the phone, for its user and under a name of its own. Phones may end the app while its camera is open,
 * and a session may run out on the last press: the form is there again afterwards.
 */
export function keptForm<Form extends object>(name: string) {
  const user = whoWorks();
  const isHis = () => user !== '' && user === whoWorks();
  return {
    /** What was left behind; nothing when the form was sent or given up. Never rejects. */
    read: () =>
      inTurn(async () => (isHis() ? ((await formsOf(user))[name] as Form | undefined) : undefined)).catch(
        () => undefined,
      ),
    /** Without a form, the kept one is forgotten. Pages that close because the session has ended change nothing. */
    keep(form: Form | undefined) {
      if (!isHis()) return;
      inTurn(async () => {
        const { [name]: before, ...others } = await formsOf(user);
        if (!form && !before) return;
        const forms = form ? { ...others, [name]: form } : others;
        await setText(KEY, aesEncrypt(JSON.stringify({ user, forms } satisfies Kept), SALT));
      }).catch(console.log);
    },
  };
}

/** For who signs out himself: the phone may get another user. */
export const forgetForms = () => inTurn(() => removeItem(KEY)).catch(console.log);
