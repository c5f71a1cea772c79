import { fromJson, within } from '#/platform/functions';
import { createQueue } from '#/platform/queue';
import { serviceTime } from '#/platform/serviceClock';
import { getText, setText } from '#/platform/storage';
import { isSameSubject, type Subject } from './subject';

/** What may have been done: it was sent, and no answer has come yet. */
interface Doubt {
  /** Of the operation. */
  name: string;
  about: Subject;
  user: string | undefined;
  /** In the services' time. */
  at: number;
}

const KEY = 'doubts';
const LIFETIME = 24 * 60 * 60 * 1000;
/** A phone that is slower to store something than this keeps nobody waiting. */
const PATIENCE = 2000;

/** Those of this run, and of the ones before it: phones end the app as they like. */
let doubts: Doubt[] | undefined;
const inTurn = createQueue();

async function stored(): Promise<Doubt[]> {
  const text = await getText(KEY);
  return fromJson<Doubt[]>(text) ?? [];
}

const store = async () => setText(KEY, JSON.stringify(doubts));

/** On a phone whose storage fails or is full, doubts last as long as the app runs. */
const tried = <Result>(work: Promise<Result>) => within(PATIENCE, work).catch(console.log);

async function current() {
  doubts ??= (await tried(stored())) ?? [];
  return doubts.filter(({ at }) => serviceTime() - at < LIFETIME);
}

const change = (edit: (doubts: Doubt[]) => Doubt[]) =>
  inTurn(async () => {
    doubts = edit(await current());
    await tried(store());
  });

type Asked = Pick<Doubt, 'name' | 'about' | 'user'>;

const isSame = (one: Asked) => (other: Asked) =>
  other.name === one.name && other.user === one.user && isSameSubject(other.about, one.about);

/** What is still under way in this run isn't in doubt yet. */
const awaited = new Set<Doubt>();

const isInDoubt = (asked: Asked) => (other: Doubt) => isSame(asked)(other) && !awaited.has(other);

/** Whether this may have been done already. */
export const mayBeDone = (asked: Asked) => inTurn(async () => (await current()).some(isInDoubt(asked)));

export const removeDoubts = (asked: Asked) =>
  change(others => others.filter(other => !isInDoubt(asked)(other)));

/** Notes what is about to be sent, in place of all earlier doubts about it. */
export async function noteSending(doubt: Doubt) {
  awaited.add(doubt);
  await change(others => [...others.filter(other => !isInDoubt(doubt)(other)), doubt]);
}

/** Its answer has come, or won't any more. */
export async function endSending(doubt: Doubt, isAnswered: boolean) {
  awaited.delete(doubt);
  if (isAnswered) await change(others => others.filter(other => other !== doubt));
}

/** Begins anew, as when the phone has ended the app. */
export function forgetRun() {
  doubts = undefined;
}
