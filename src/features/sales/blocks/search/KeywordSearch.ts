import { makeAutoObservable, observableRef } from 'mobx';
import { isEmpty } from '#/platform/functions';
import { type Page, PagedList, type PagedListOptions, type PageRequest } from '#/shell/common/PagedList';
import { nativeBridge } from '#/shell/sales/nativeBridge';

export interface Asked<Scope> {
  keyword: string;
  scope: Scope;
}

interface Settings<Row, Scope> extends Omit<PagedListOptions<Row, Asked<Scope>>, 'load'> {
  load: (
    request: PageRequest<Row>,
    asked: Asked<Scope>,
  ) => Promise<Page<Row, Asked<Scope>> | Row[] | null | undefined>;
  /** What is searched, beside the keyword; the page may offer a choice. */
  scope: Scope;
  keyword?: string;
  /** An empty keyword finds nothing, unless it is sent like any other. */
  sendsEmpty?: boolean;
  /** What was found goes with its keyword, also where an empty one is sent. */
  hidesEmptied?: boolean;
  /** Tells who asks for a search without a keyword. */
  emptyToast?: string;
}

/** What a search page works with: the typed keyword and what was found. */
export class KeywordSearch<Row, Scope = undefined> {
  keyword: string;
  scope: Scope;
  /** Nothing has been searched since the keyword was empty. */
  isBlank = true;
  readonly list: PagedList<Row, Asked<Scope>>;

  constructor(private readonly settings: Settings<Row, Scope>) {
    this.keyword = settings.keyword ?? '';
    this.scope = settings.scope;
    this.list = new PagedList<Row, Asked<Scope>>(settings);
    makeAutoObservable<this, 'settings'>(
      this,
      { settings: false, list: false, scope: observableRef },
      { autoBind: true },
    );
  }

  type(keyword: string) {
    this.keyword = keyword;
    const { sendsEmpty, hidesEmptied } = this.settings;
    if (isEmpty(keyword) && (hidesEmptied || !sendsEmpty)) this.clear();
  }

  /** Searches for the keyword, perhaps elsewhere than before. */
  search(scope = this.scope) {
    this.scope = scope;
    const { keyword } = this;
    const { sendsEmpty, emptyToast } = this.settings;
    if (isEmpty(keyword) && !sendsEmpty) {
      if (emptyToast) nativeBridge.showToast(emptyToast);
      return;
    }
    this.isBlank = false;
    this.list.show({ keyword, scope });
  }

  private clear() {
    this.isBlank = true;
    // Answers that are still to come belong to nothing any more.
    this.list.fill([]);
  }
}
