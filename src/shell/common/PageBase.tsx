import dayjs, { type Dayjs } from 'dayjs';
import { reaction, untracked } from 'mobx';
import { Component } from 'react';
import { Platform, StatusBar } from 'react-native';
import { onBackKey } from '#/platform/backKey';
import { emit, on } from '#/platform/events';
import type { AnswerOf, Given, PageParams, PageProps } from '#/platform/navigation';
import { KeptInput } from './KeptInput';
import { keepFresh } from './keepFresh';
import type { KeptForm } from './keptForms';
import {
  askPage,
  finishPage,
  getParam,
  goBack,
  handBack,
  isChooser,
  leaveFor,
  leavePage,
  type Place,
  requiredParams,
  tellAsker,
} from './pageNavigation';

/** Who hasn't looked at a page for so long begins another day with it. */
const NIGHT_HOURS = 3;

/** What the pages of both apps can do. The operations keep their page when they are handed out as callbacks. */
export class PageBase<Params = PageParams, State = object, Props = object, Known = unknown> extends Component<
  PageProps<Params, Known> & Props,
  State
> {
  constructor(props: PageProps<Params, Known> & Props) {
    super(props);
    if (Platform.OS === 'android') {
      StatusBar.setBackgroundColor('transparent');
      StatusBar.setTranslucent(true);
    }
  }

  /** The app's own. */
  protected readonly keptForm?: KeptForm;

  private readonly stops: (() => void)[] = [];
  private isClosed = false;
  private keptInput?: Pick<KeptInput<object>, 'keepChanges' | 'forget' | 'rename'>;

  /** Keeps what ends a listener or a timer, and calls it when the page goes: at once where it has gone already. */
  untilUnmount(...stops: (() => void)[]) {
    if (this.isClosed) for (const stop of stops) stop();
    else this.stops.push(...stops);
  }

  /** Runs the step when the user has left the page, and not when only the phone has closed it. */
  whenLeft(step: () => void) {
    this.untilUnmount(() => {
      if (!this.props.navigation.isTakenAway()) step();
    });
  }

  override componentWillUnmount() {
    this.isClosed = true;
    for (const stop of this.stops.splice(0)) stop();
  }

  override componentDidUpdate() {
    this.keptInput?.keepChanges();
  }

  /**
   * For a form: brings back what was typed before the phone ended the app, under a name of its own for each record that it
   * is about. `fields` of the state, or all of them, hold what is typed, and now what the form begins with. Called again,
   * it begins with another record. Resolves once they are back, for what follows from them.
   */
  keepState<Field extends keyof State>(name: string, ...fields: Field[]) {
    const names = fields.length > 0 ? fields : (Object.keys(this.state) as Field[]);
    return this.keepInput(
      name,
      () => Object.fromEntries(names.map(field => [field, this.state[field]])) as Pick<State, Field>,
      typed => new Promise<void>(resolve => this.setState(typed as Pick<State, Field>, resolve)),
    );
  }

  /**
   * The same for input that lies in a store. Only what differs from what the form begins with is kept, and `restore` gets
   * of it what begins the same again: a colleague may have changed the rest.
   */
  async keepInput<Input extends object>(
    name: string,
    input: () => Input,
    restore: (typed: Partial<Input>) => unknown,
  ) {
    // Its form can come after the phone has closed the page, which gives up nothing.
    if (!this.keptForm || this.isClosed) return;
    this.keptInput?.forget();
    const typed = new KeptInput(this.keptForm, name, input, this.props.navigation);
    this.keptInput = typed;
    this.untilUnmount(
      reaction(input, () => this.keptInput?.keepChanges()),
      on('SENDING', end => this.keptInput === typed && typed.follow(end)),
    );
    this.whenLeft(() => this.keptInput === typed && typed.leave());
    await typed.restore(restore);
  }

  /** What is typed is about another record from now on, such as one that has just got its number. */
  renameInput(name: string) {
    this.keptInput?.rename(name);
  }

  /** Keeps fresh what the page reads of answers itself. Those in an `AnswerView`, and lists, are so already. */
  keepFresh(...answers: Parameters<typeof keepFresh>[0][]) {
    this.untilUnmount(...answers.map(answer => keepFresh(answer, this.props.navigation)));
  }

  /** Runs the step each time the page comes on screen, for the first time or back from another page or the host. */
  whenShown(step: () => void) {
    this.untilUnmount(this.props.navigation.addListener('focus', step));
  }

  /**
   * Runs the step when the page shows on another day than before, with the one when it showed last and this one. Who works
   * through midnight goes on with his day.
   */
  whenDayChanges(step: (last: Dayjs, today: Dayjs) => void) {
    let today = dayjs().startOf('day');
    let shownAt = dayjs();
    this.whenShown(() => {
      const last = today;
      const isAfterNight = dayjs().diff(shownAt, 'hour') >= NIGHT_HOURS;
      shownAt = dayjs();
      if (!isAfterNight || shownAt.isSame(last, 'day')) return;
      today = shownAt.startOf('day');
      step(last, today);
    });
  }

  /** Runs the step each time another page or module covers this one. */
  whenCovered(step: () => void) {
    this.untilUnmount(this.props.navigation.addListener('blur', step));
  }

  /** Runs the step in place of the phone's back key while the page is on screen. */
  whenBackPressed(step: () => void) {
    const listener = onBackKey('page', () => {
      const isShown = this.props.navigation.isFocused();
      if (isShown) step();
      return isShown;
    });
    this.untilUnmount(listener.remove);
  }

  /** Parts of the page that are drawn by themselves may read them, too: they stay the same as long as it is open. */
  get params(): Params | undefined {
    return untracked(() => this.props.navigation.state.params);
  }

  /** What the page is to know as well should the phone end the app now, and open it anew. */
  addParams = (added: Partial<Params>) => {
    this.props.navigation.state.params = { ...this.params, ...added } as Params;
    emit('PAGES_CHANGED');
  };

  /** The empty text when the page was opened without any parameters. */
  getParam = <const Names extends keyof Params | (keyof Params)[]>(names: Names) =>
    getParam(this.params, names);

  goBack = (target?: unknown) => goBack(this.props.navigation, target);

  /** Leaves for the first of these pages that is open for the same record; with none of them open, one page back. */
  leaveFor = (...places: Place<Known>[]) => leaveFor(this.props.navigation, ...places);

  /** Ends a page whose work is done, so that nothing leads back to it. What follows takes its place, or it just goes. */
  finishPage = <Name extends keyof Known & string>(
    ...next: [] | [routeName: Name, ...params: Given<Known[Name]>]
  ) => finishPage(this.props.navigation, ...next);

  /** Opens a page and waits for what it hands back: nothing when it closes without a choice. */
  askPage = <Name extends keyof Known & string>(routeName: Name, ...params: Given<Known[Name]>) =>
    askPage(this.props.navigation, routeName, ...params);

  /** Whether the page that opened this one waits for what it hands back. */
  get isChooser() {
    return isChooser(this.props.navigation);
  }

  /** Hands something back to the page that asked, while this one goes on. */
  tellAsker = (answer: AnswerOf<Params>) => tellAsker(this.props.navigation, answer);

  /** Hands a choice to the page that asked for it, and closes this one. */
  handBack = (choice: AnswerOf<Params>) => handBack(this.props.navigation, choice);

  /**
   * Hands over the named parameters; a page that lacks one goes back, or does what `onMissing` says. Tells whether all
   * are there.
   */
  checkParams = <Name extends keyof Params>(
    names: Name[],
    onPresent?: (values: Required<Pick<Params, Name>>) => void,
    onMissing?: () => void,
  ) => {
    const leave = () => leavePage(this.props.navigation);
    const values = this.params && requiredParams(this.params, names);
    if (values) onPresent?.(values);
    else ((this.params && onMissing) ?? leave).call(this);
    return values !== undefined;
  };
}
