import { reaction } from 'mobx';
import { md5 } from '#/platform/crypto';
import type { Given } from '#/platform/navigation';
import { PageBase as SharedPageBase } from '#/shell/common/PageBase';
import type { PagedList } from '#/shell/common/PagedList';
import { goPage } from '#/shell/common/pageNavigation';
import { subjectOf } from '#/shell/common/subject';
import { cardIds } from './cardIds';
import { jumpTo, type ServerAction } from './jumpTo';
import { keptForm } from './keptForm';
import { type KnownRoutes, type RouteName, routeNames } from './routeNames';
import { loginInfo } from './session';

/** Every driver page derives from this. */
export class PageBase<Params = object, State = object> extends SharedPageBase<
  Params,
  State,
  object,
  KnownRoutes
> {
  protected override readonly keptForm = keptForm;

  override async keepInput<Input extends object>(
    name: string,
    input: () => Input,
    restore: (typed: Partial<Input>) => unknown,
  ) {
    // Forms are kept for who works here, which the first page after a start doesn't know yet.
    await loginInfo().catch(() => undefined);
    if (this.props.navigation.isOpen()) await super.keepInput(name, input, restore);
  }

  /** `keepState` for what is typed into a list's rows. It comes back when the service asks the same about the same. */
  keepRows<Row, Rest>(list: PagedList<Row, undefined, Rest>) {
    const { routeName } = this.props.navigation.state;
    const asked = () => md5(JSON.stringify([subjectOf(this.params, cardIds), list.rows]));
    const keep = (questions?: string) => {
      if (!questions) return;
      this.keepInput<{ rows?: readonly Row[] }>(
        `${routeName} ${questions}`,
        () => (list.hasInput ? { rows: list.rows } : {}),
        ({ rows = [] }) => {
          for (const [place, row] of rows.entries()) list.edit(list.rows[place], row);
        },
      );
    };
    this.untilUnmount(
      // Until something is typed, the service may come to ask something else.
      reaction(() => (list.hasInput || list.rows.length === 0 ? undefined : asked()), keep),
    );
  }

  /** Opens a page; a name that the app doesn't know opens the fallback page. */
  goPage = <Name extends RouteName>(routeName: Name, ...[params]: Given<KnownRoutes[Name]>) =>
    goPage(this.props.navigation, routeNames.or404(routeName), params);

  /** Does what the service wants next; nothing once the driver has left the page. */
  serverJumpTo = (action?: ServerAction) => {
    if (this.props.navigation.isOpen()) jumpTo(action);
  };
}
