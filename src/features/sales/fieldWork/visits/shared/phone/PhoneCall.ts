import { makeAutoObservable, reaction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { keptForm } from '#/shell/sales/keptForm';
import type { CallStatus } from './CallResults';

/** What the salesperson says about a call. */
export interface CallReport {
  status: CallStatus;
  /** Of a call that got through. */
  reasons: string[];
  comment: string;
}

interface Call {
  /** Who is called. */
  name?: string;
  phone?: string;
  /** In milliseconds. */
  start: number;
  end?: number;
  /** As far as it is written down. */
  report?: Partial<CallReport>;
}

/**
 * A call from the page of a merchant or a customer, until it is recorded as a visit. Phones may end the app while somebody
 * calls: then the call is still there afterwards.
 */
export class PhoneCall {
  /** The one to be recorded: it has rung. */
  current: Call | undefined;
  /** The phone may still ask whether to call. What is written about the call before stays until this one rings. */
  private dialled: Call | undefined;

  constructor(record: string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
    const kept = keptForm<Call>(`call to ${record}`);
    reaction(
      () => this.current,
      call => kept.keep(call),
    );
    kept.read().then(this.restore);
  }

  private restore(call: Call | undefined) {
    this.current ??= call;
  }

  /** How many seconds it took: exactly, since that tells it from the next one. */
  get duration() {
    const { start = 0, end = start } = this.current ?? {};
    return Math.max(0, end - start) / 1000;
  }

  /** Somebody is being dialled. */
  begin(callee: Pick<Call, 'name' | 'phone'> = {}) {
    this.dialled = { ...callee, start: Date.now() };
  }

  /** It won't ring. */
  giveUp() {
    this.dialled = undefined;
  }

  /** Somebody may also be calling the salesperson: then nothing was dialled. */
  ring(start = this.dialled?.start) {
    if (this.dialled && start) this.current = { ...this.dialled, start };
    this.dialled = undefined;
  }

  /** When the salesperson corrects himself about how it ended, it doesn't get longer. */
  end() {
    if (this.current) this.current = { ...this.current, end: this.current.end ?? Date.now() };
  }

  note(report: Partial<CallReport>) {
    if (this.current) this.current = { ...this.current, report: { ...this.current.report, ...report } };
  }

  /** It was recorded, or won't be. */
  forget() {
    this.current = undefined;
  }
}

export const merchantCalls = keyedStores(companyId => new PhoneCall(`merchant ${companyId}`));
export const customerCalls = keyedStores(customerId => new PhoneCall(`customer ${customerId}`));
