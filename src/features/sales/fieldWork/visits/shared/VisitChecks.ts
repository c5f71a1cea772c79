import { makeAutoObservable, runInAction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { visitOperations } from '../operations';
import type { VisitCheckList } from './records';

const { getVisitChecks } = callsOf(visitOperations);

/** The checks of one visit. Whoever adds one loads them again, and the pages below show it at once. */
class VisitChecks {
  detailCheckList: VisitCheckList = {};

  constructor(private readonly visitId: string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** Never rejects: after a refusal the checks stay as they were. */
  async load() {
    try {
      const checks = await getVisitChecks({ visit_id: this.visitId });
      runInAction(() => {
        this.detailCheckList = checks;
      });
    } catch (failure) {
      reportFault(failure);
    }
  }
}

export const visitChecks = keyedStores(visitId => new VisitChecks(visitId));
