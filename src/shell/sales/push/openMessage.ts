import { withoutNulls } from '#/platform/functions';
import type { PushMessage } from '#/platform/host/contract';
import type { PageParams } from '#/platform/navigation';
import type { PushPanel } from '#/ui/sales/cards/DropMsg';
import { callsOf } from '../feature';
import { nativeBridge } from '../nativeBridge';
import type { RouteName } from '../routeNames';
import { commonMiddlePlan } from './commonMiddlePlan';
import { pushOperations } from './operations';

const { messageMarkRead } = callsOf(pushOperations);

/** What a push message tells the app. */
export interface PushExtras {
  /** The page that it opens. */
  page?: string;
  params: PageParams;
  /** What it shows when it arrives while the app runs. */
  panel?: PushPanel;
  msg_id?: number | string;
}

const parsed = (value: unknown) => (typeof value === 'string' ? JSON.parse(value) : value);

/** Undefined for a message that can't be read. */
export function readMessage({ extras }: PushMessage): PushExtras | undefined {
  try {
    const fields = withoutNulls(parsed(extras));
    return fields && { ...fields, params: parsed(fields.params || {}) };
  } catch {
    return undefined;
  }
}

/** Their parameters don't come with the message. */
const afterSalePages = ['ViewCompensateDetail', 'ViewReplenishDetail', 'ViewReturnGoodsDetail'];

async function caseParams(keys: PageParams) {
  const { isFound, ...found } = await commonMiddlePlan(keys);
  if (isFound) return found;
  nativeBridge.showToast('未找到该售后单');
  throw Object.assign(new Error('No such case'), { logged: true });
}

/** What the message's page takes; it also hears where it was opened from. Rejects once the user knows why there is none. */
export function messagePageParams(page: string, params: PageParams, from: 'fromAPNS' | 'fromMsgDetail') {
  if (afterSalePages.includes(page)) return caseParams(params);
  // Among the parameters, the name of the opened page would take the place of the one that the message leads to.
  if (page === 'MsgDetail') return { item: params, [from]: 1 };
  return { ...params, [from]: 1 };
}

/** Opens the message's page and marks it read. When its page can't be filled, its panel stays, and it stays unread. */
export async function openMessage({ page = '', params, msg_id }: PushExtras, closePanel = () => {}) {
  try {
    const pageParams = await messagePageParams(page, params, 'fromAPNS');
    closePanel();
    if (page) nativeBridge.jumpToModule('V-IRE', page as RouteName, pageParams);
    await messageMarkRead({ msg_id }, { isSilent: true });
  } catch {
    // The user knows why.
  }
}
