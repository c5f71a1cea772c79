import type { Id } from '#/platform/navigation';
import { nativeBridge } from '#/shell/sales/nativeBridge';

interface StoredVisit {
  id?: Id;
  visit_content?: string;
}

/** Looks whether a visit was stored although its answer got lost, and tells the salesperson what became of his text. */
export function lookForVisit<Sent>(
  load: (sent: Sent, since: number) => Promise<StoredVisit | undefined>,
  text: string,
) {
  let stored: StoredVisit | undefined;
  const isChanged = () => stored !== undefined && stored.visit_content !== text;
  const CHANGED = '此拜访之前已提交成功，之后修改的内容未保存';
  return {
    find: async (sent: Sent, since: number) => {
      stored = await load(sent, since);
      return stored && { id: stored.id };
    },
    /** For who has just sent it, and may have changed it since the first time. */
    tellChanged: async () => {
      if (isChanged()) await nativeBridge.alert({ msg: CHANGED });
    },
    /** For who opens its form again. */
    tellArrived: () => nativeBridge.alert({ msg: isChanged() ? CHANGED : '上次填写的拜访已提交成功' }),
  };
}
