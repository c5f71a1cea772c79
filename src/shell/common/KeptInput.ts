import { compareStructural } from 'mobx';
import type { SendingEnd } from '#/platform/events';
import type { PageNavigation } from '#/platform/navigation';
import { asStored, type Changes, changesBetween, unchanged } from './inputChanges';
import type { KeptForm } from './keptForms';
import { keepingPages } from './leaveInput';

/** Without an end as long as it is under way. */
interface Sent {
  end?: SendingEnd;
  /** Where its input is kept: a page may go on with another record. */
  kept: ReturnType<KeptForm>;
}

/**
 * What is typed into a page's form, on the phone until it is stored or given up. Whoever leaves to see whether it has
 * arrived has given up nothing.
 */
export class KeptInput<Input extends object> {
  private kept;
  private readonly begun: Input;
  private last: Input;
  /** The latest sending of the page. */
  private own?: Sent;
  /** The latest sending of a page above: it may be the second half of this form. */
  private above?: Sent;

  constructor(
    private readonly keptForm: KeptForm,
    name: string,
    private readonly input: () => Input,
    private readonly page: PageNavigation,
  ) {
    this.kept = keptForm<Changes<Input>>(name);
    this.begun = input();
    this.last = this.begun;
  }

  async restore(restore: (typed: Partial<Input>) => unknown) {
    const typed = unchanged(await this.kept.read(), this.begun);
    if (typed && compareStructural(this.input(), this.begun)) await restore(typed);
  }

  private get changes() {
    return changesBetween(this.begun, this.last);
  }

  private keep() {
    this.last = this.input();
    this.kept.keep(this.changes);
  }

  keepChanges() {
    if (!compareStructural(this.input(), this.last)) this.keep();
  }

  forget() {
    this.kept.keep(undefined);
  }

  rename(name: string) {
    this.forget();
    this.kept = this.keptForm<Changes<Input>>(name);
    this.keep();
  }

  /** Nothing is lost with a page whose input is on its way, or may have arrived. */
  private noteSending() {
    const isOnItsWay = this.own && !this.own.end;
    const isInDoubt = this.own?.end === 'doubtful' || this.above?.end === 'doubtful';
    if (isOnItsWay || isInDoubt) keepingPages.add(this.page);
    else keepingPages.delete(this.page);
  }

  /** Something is sent: where the page is on screen, by the page. */
  async follow(end: Promise<SendingEnd>) {
    const sent: Sent = { kept: this.kept };
    const isOwn = this.page.isFocused();
    if (isOwn) {
      // What was stored is forgotten, whatever follows on the page. But what is sent next may be refused.
      this.keep();
      this.own = sent;
      this.above = undefined;
    } else this.above = sent;
    this.noteSending();
    sent.end = await end;
    this.noteSending();
    if (sent.end !== 'stored') return;
    // Who has left before the answer came may have opened the form again, and gone on with it.
    const isUnchanged = compareStructural(await sent.kept.read(), asStored(this.changes));
    if (isUnchanged && this.own === sent && this.kept === sent.kept) this.forget();
  }

  /** The page closes. */
  leave() {
    if (!keepingPages.has(this.page)) this.forget();
  }
}
