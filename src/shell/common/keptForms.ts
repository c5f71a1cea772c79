import { fromJson } from '#/platform/functions';
import { createQueue } from '#/platform/queue';
import { getText, removeItem, setText } from '#/platform/storage';
import { aesDecrypt, aesEncrypt } from './salts';

/** Which of the salts hides them: forms hold names and numbers of people. */
const SALT = 0;
/** Later, whoever opens a form wants an empty one. */
const LIFETIME = 24 * 60 * 60 * 1000;

interface Kept {
  user: string;
  forms: Record<string, { at: number; form: unknown }>;
}

/** One that can't be read any more counts as none. */
function recordIn(text: string) {
  try {
    return text ? fromJson<Kept>(aesDecrypt(text, SALT)) : undefined;
  } catch (failure) {
    console.log(failure);
    return undefined;
  }
}

/**
 * Keeps an app's forms on the phone, under this key, for who works there and under names of their own. Phones may end the
 * app while its camera is open, and a session may run out on the last press: the form is there again afterwards.
 */
export function createKeptForms(key: string, whoWorks: () => string) {
  const inTurn = createQueue();

  /** Of another user, and of another day, nothing is left. */
  async function formsOf(user: string): Promise<Kept['forms']> {
    const kept = recordIn(await getText(key));
    if (kept?.user !== user) return {};
    const isFresh = ({ at }: { at: number }) => Date.now() - at < LIFETIME;
    return Object.fromEntries(Object.entries(kept.forms).filter(([, entry]) => isFresh(entry)));
  }

  function keptForm<Form extends object>(name: string) {
    const user = whoWorks();
    const isHis = () => user !== '' && user === whoWorks();
    return {
      /** What was left behind; nothing when the form was sent or given up. Never rejects. */
      read: () =>
        inTurn(async () =>
          isHis() ? ((await formsOf(user))[name]?.form as Form | undefined) : undefined,
        ).catch(() => undefined),
      /** Without a form, the kept one is forgotten. Pages that close because the session has ended change nothing. */
      keep(form: Form | undefined) {
        if (!isHis()) return;
        inTurn(async () => {
          const { [name]: before, ...others } = await formsOf(user);
          if (!form && !before) return;
          const forms = form ? { ...others, [name]: { at: Date.now(), form } } : others;
          await setText(key, aesEncrypt(JSON.stringify({ user, forms } satisfies Kept), SALT));
        }).catch(console.log);
      },
    };
  }

  /** For who signs out himself: the phone may get another user. */
  const forgetForms = () => inTurn(() => removeItem(key)).catch(console.log);
  return { keptForm, forgetForms };
}

export type KeptForm = ReturnType<typeof createKeptForms>['keptForm'];
