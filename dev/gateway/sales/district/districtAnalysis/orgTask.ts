/*
 * Describes organisations by their path and adds up what sellers have achieved in an activity. The
 * results aren't worked out here: each seller's are asked from the activity handlers through
 * run.ask, then summed for the whole group.
 */
import type { Organisation } from '#/features/sales/district/districtAnalysis/orgTask/records';
import { activityOperations } from '#/features/sales/fieldWork/tasks/activities/operations';
import { pathTo } from '#dev/samples/organisations';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import type { RequestBody, SampleRun } from '../../../sample';
import { sellersFor } from '../../whose';

export const organisationOf = (id: number): Organisation => {
  // The last name on the path is taken as the organisation's own, so pathTo has to end with it.
  const path = pathTo(id).map(({ org_name }) => org_name);
  return { org_id: id, org_name: path.at(-1), org_path: path.join('/'), org_path_name: path.join('/') };
};

/** What salespeople have reached in an activity, as its own pages tell it. */
export async function reached(run: SampleRun, body: RequestBody, person: SampleSalesperson) {
  const receivers = await Promise.all(
    sellersFor(body, person).map(async ({ sales_id, sales_name, role_name, position_id }) => {
      // The person passed on is the same for each seller. Only mock_position_id differs, so it is
      // what tells their answers apart.
      const query = { ...body, mock_position_id: position_id };
      // The two questions of one seller follow each other, while the sellers run side by side. A
      // limit of 1 is enough for the second, as only its total is read.
      const [{ list = [] }, { total = 0 }] = [
        await run.ask(activityOperations, 'getBdSalaryList', { ...query, page_num: 1 }, person),
        await run.ask(activityOperations, 'actCompanyList', { ...query, offset: 0, limit: 1 }, person),
      ];
      return {
        bd_name: sales_name,
        role_name,
        sale_code: `XS${sales_id}`,
        position_id,
        complete_count: list.length,
        item_count: total,
        reward_value: list.reduce((sum, { salary }) => sum + Number(salary), 0),
      };
    }),
  );
  // Works on the finished receivers, so the totals agree with the rows beside them.
  const sum = (figure: 'complete_count' | 'item_count' | 'reward_value') =>
    receivers.reduce((total, receiver) => total + Number(receiver[figure]), 0);
  return {
    receiver_list: receivers,
    total_reward_value: sum('reward_value'),
    total_complete_count: sum('complete_count'),
    total_item_count: sum('item_count'),
  };
}
