/*
 * Answers the requests of a district's analysis pages. The handlers hold little logic themselves:
 * they work out whose sellers or which organisation is meant, and leave the figures to the helpers
 * for the monitor, the dashboard and the activity results, which all read from the same run.
 */
import { districtAnalysisOperations } from '#/features/sales/district/districtAnalysis/operations';
import { sampleCompanies } from '#dev/samples/companies';
import { ordersOf } from '#dev/samples/orders';
import { organisationsBelow } from '#dev/samples/organisations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';
import { dashboardOf, filters, ranking } from './districtAnalysis/dashboard';
import { monitorOf } from './districtAnalysis/monitor';
import { organisationOf, reached } from './districtAnalysis/orgTask';

export const sampleParams = {
  ViewTopCategory: { list: ranking(sampleCompanies().flatMap(company => ordersOf(company, 0))) },
  ViewOrgTask: { id: 5, title: '新客寻宝' },
};

export default (run: SampleRun): Handlers =>
  salesAnswersTo(districtAnalysisOperations, {
    getBrannockMonitor: (body, person) => ({ card_list: monitorOf(run, sellersFor(body, person)) }),
    getSaleFilter: () => filters,
    getDashboardDetail: (body, person) => ({ card_list: dashboardOf(run, body, person) }),
    async orgList(body, person) {
      const { positionId } = body;
      const position = person.positions.find(({ position_id }) => position_id === positionId);
      // An org_id in the request wins over the organisation of the person's position, so a manager
      // can step down into the organisations listed below his own.
      const id = Number(body.org_id ?? position?.org_id);
      // Only the sums are wanted here, so the single receivers are taken out before the rest is
      // spread into the answer.
      const { receiver_list: _, ...totals } = await reached(run, body, person);
      const org_list = organisationsBelow(id).map(({ org_id }) => organisationOf(org_id));
      return { ...organisationOf(id), org_list, ...totals };
    },
    receiverList: (body, person) => reached(run, body, person),
  });
