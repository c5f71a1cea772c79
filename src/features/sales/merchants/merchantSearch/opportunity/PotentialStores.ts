import { makeAutoObservable } from 'mobx';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { userWork } from '#/shell/sales/userWork';
import { opportunityOperations, type PotentialStore } from './operations';
import { loadSortItems, type Sort } from './sortItems';

const { getOpportunityStoreList } = callsOf(opportunityOperations);

/** `type` is what the service calls the kind of shops. */
export const kinds = {
  danger: { title: '危险商户', type: '1' },
  opportunity: { title: '商机商户', type: '2' },
};
export type Kind = keyof typeof kinds;

interface Totals {
  total?: number;
  converted?: number;
}

/** Shops that may become merchants, and merchants that are about to leave, as the salesperson looks at them. */
class PotentialStores {
  kind: Kind = 'danger';
  readonly sorts = new Answer(loadSortItems);
  private readonly lists = { danger: this.listOf('danger'), opportunity: this.listOf('opportunity') };

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** Its choice is the order; until there is one the usual order counts. */
  private listOf(kind: Kind) {
    return new PagedList<PotentialStore, Sort | undefined, Totals>({
      from: 'last page',
      idOf: ({ id }) => id,
      load: async ({ pageNum }, chosen) => {
        const { items, usual } = await this.sorts.known();
        const choice = chosen ?? usual;
        const [item, direction] = choice;
        if (items.length === 0) return [];
        const {
          total,
          totalv: converted = 0,
          companines,
        } = await getOpportunityStoreList({
          compete_type: kinds[kind].type,
          page: pageNum,
          sort_name: '9',
          sort_type: items[item].menu[direction].value,
        });
        return { rows: companines, total, choice, rest: { total, converted } };
      },
    });
  }

  get list() {
    return this.lists[this.kind];
  }

  show(kind: Kind) {
    this.kind = kind;
    if (this.list.rows.length === 0) this.list.refresh();
  }
}

/** Each visit goes on where the last one ended. */
export const potentialStores = userWork.heldForUser(() => new PotentialStores());
