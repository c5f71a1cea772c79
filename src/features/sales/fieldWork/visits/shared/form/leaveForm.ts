import { leaveInput } from '#/shell/common/leaveInput';
import { hasInput } from '../VisitForm';
import type { VisitStore } from '../VisitStore';

/** Leaves the form of a visit, and empties it. */
export const leaveForm = (visit: VisitStore, leave: () => void, title = '确定要离开拜访？') =>
  leaveInput(
    hasInput(visit.formData),
    () => {
      visit.formDataInit();
      leave();
    },
    title,
  );
