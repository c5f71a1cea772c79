import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { visitOperations } from '../operations';
import type { PhoneVisitRecord } from '../shared/records';

const { getByVisitId } = callsOf(visitOperations);

/** A stored call to a merchant; without fields when the service doesn't know it. */
export async function loadPhoneVisit(comp_id: Id, visit_id: Id): Promise<PhoneVisitRecord> {
  const { rows = [] } = await getByVisitId({ comp_id, visit_id });
  return rows[0] ?? {};
}
