import { same } from '#/platform/functions';
import type { VisitRecord } from './records';

/** The manager who came along to the visit still has to record it. */
export const isUnrecorded = ({ accomp_status }: VisitRecord) => same(accomp_status, 0);

/** Where a manager reads a visit, or first records that he came along. */
export const pageOfVisit = (visit: VisitRecord) => (isUnrecorded(visit) ? 'VisitRecordMore' : 'VisitDetail');
