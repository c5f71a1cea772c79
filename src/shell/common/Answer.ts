import { compareStructural, observable, observe, runInAction } from 'mobx';
import type { LastSeen } from './LastSeen';
import { loading } from './loading';
import { reportFault } from './reportFault';

interface State<Value, Choice> {
  choice?: Choice;
  value?: Value;
  /** Whether the value is an answer to the choice: answers can be empty. */
  isKnown: boolean;
  isLoading: boolean;
  failure?: unknown;
}

/**
 * A part of a page or of a store that one answer fills. It belongs to a choice (a day, a tab, a merchant): with another
 * one the answer goes at once. Only the latest question counts. While the same is asked again, and if that fails, the
 * answer before stays. Who reads it while drawing is drawn anew when it changes.
 */
export class Answer<Value, Choice = undefined> {
  private readonly state = observable.box<State<Value, Choice>>(
    { isKnown: false, isLoading: false },
    { deep: false },
  );
  /** The question whose answer counts. */
  private latest: Promise<Value> | undefined;
  private latestChoice?: Choice;
  /** Settles with the latest question. */
  ended = Promise.resolve();

  /**
   * `load` gives nothing where the choice leaves nothing to ask. An answer that `isLasting` is asked for once: a menu, or
   * what a form begins with. With `seen` it shows what the choice has brought before, until the new answer is here.
   */
  constructor(
    private readonly load: (choice: Choice) => Promise<Value> | undefined,
    private readonly isLasting = false,
    private readonly seen?: LastSeen,
  ) {}

  /** Missing until it is known: it never stands there as 0. */
  get value() {
    return this.state.get().value;
  }
  get choice() {
    return this.state.get().choice;
  }
  /** The choice that was asked for last, also when it is still without its answer. */
  get asked() {
    return this.isLoading ? this.latestChoice : this.choice;
  }
  get isKnown() {
    return this.state.get().isKnown;
  }
  get isLoading() {
    return this.state.get().isLoading;
  }
  get hasFailed() {
    return this.state.get().failure !== undefined;
  }

  /** Asks for the choice, unless just that is under way. Like all loads here it never rejects. */
  show = (choice: Choice) => {
    const isSame = JSON.stringify(choice) === JSON.stringify(this.choice);
    if (isSame && this.isLoading) return this.ended;
    const seen = isSame && this.isKnown ? undefined : this.seen?.of(choice);
    if (seen !== undefined) {
      this.set({ choice, value: seen as Value, isKnown: true });
      return loading.quietly(() => this.change(choice));
    }
    this.set(isSame ? { choice } : { choice, value: undefined, isKnown: false });
    return this.change(choice);
  };

  /** Asks for a choice that takes effect together with its answer. The one before stays if that can't be had. */
  change = (choice: Choice) => {
    this.latestChoice = choice;
    this.latest = this.load(choice);
    this.set({ isLoading: this.latest !== undefined, failure: undefined });
    if (this.latest) this.ended = this.follow(this.latest, choice);
    return this.ended;
  };

  /** The value for what can't go on without it: asks while it isn't known, and rejects if it can't be had. */
  known = async (choice = this.choice as Choice) => {
    if (!this.isKnown || JSON.stringify(choice) !== JSON.stringify(this.choice)) await this.show(choice);
    // A newer answer may be under way.
    while (this.isLoading) await this.ended;
    if (!this.isKnown) throw this.state.get().failure;
    return this.value as Value;
  };

  /** Asks the same again, unless just that is under way. */
  refresh = () => this.show(this.choice as Choice);

  /** The same for who pulls the page down. What lasts stays, and with it what he has chosen or typed since. */
  pull = () => {
    if (!this.isSettled) this.refresh();
  };

  /** Asks the same again after a change at the service: an answer under way is out of date. */
  reload = () => this.change(this.choice as Choice);

  /** Shows what the service has now, after a change that was sent there. */
  replace = (value: Value) => {
    this.set({ value, isKnown: true });
    if (this.isLoading) this.reload();
  };

  /** Asks the same again for a user who hasn't wished it, so without a loading indicator. */
  renew = () => {
    if (this.latest && !this.isLoading && !this.isSettled) loading.quietly(this.reload, this.hasFailed);
  };

  /** After a new sign-in, asks for what the old session was refused. */
  signedIn = () => {
    if (this.latest && !this.isKnown) this.reload();
    else if (this.hasFailed) this.renew();
  };

  subscribe = (changed: () => void) => observe(this.state, changed);
  snapshot = () => this.state.get();

  private get isSettled() {
    return this.isLasting && this.isKnown;
  }

  private async follow(question: Promise<Value>, choice: Choice) {
    try {
      const answer = await question;
      if (this.latest !== question) return;
      // What hasn't changed stays the same object: it isn't drawn anew, and choices among its parts hold.
      const isSame = this.isKnown && compareStructural(answer, this.value);
      this.set({ choice, value: isSame ? this.value : answer, isKnown: true, isLoading: false });
      this.seen?.keep(choice, answer);
    } catch (failure) {
      reportFault(failure);
      if (this.latest === question) this.set({ isLoading: false, failure });
    }
  }

  private set(changes: Partial<State<Value, Choice>>) {
    runInAction(() => this.state.set({ ...this.state.get(), ...changes }));
  }
}
