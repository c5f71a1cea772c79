import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import type { Id } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { getRecord, setRecord, setText } from '#/platform/storage';
import { userWork } from './userWork';

/** A position that a salesperson works in. The gateway may send more fields; all of them are kept. */
export interface Position {
  position_id?: Id;
  role_code?: Id;
  role_name?: string;
  org_path_name?: string;
  /** The salesperson's staff number. */
  sale_code?: string;
  business_type?: string;
  [field: string]: unknown;
}

interface UserFields {
  position_id?: Id;
  role_code?: Id;
  sales_id?: Id;
  sales_name?: string;
  org_name?: string;
  phone?: string;
  city_id?: Id;
  token?: string;
  org_id?: Id;
  business_code?: Id;
  passport_ticket?: string;
}

/** What a login answers. */
export interface LoginAnswer {
  user_info?: UserFields;
  user_token?: string;
  passport_ticket?: string;
  org_role?: Position[];
}

/** What the gateway has set for the salesperson; each feature reads its own fields. */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type ManageModel = Record<string, any>;

interface SalesUser extends UserFields, Position {
  user?: LoginAnswer;
  roleList?: Position[];
  passportTicket?: string;
  email?: string;
  app_version?: string;
  device_id?: string;
  os_version?: string;
  isManager?: boolean;
  /** Works in community group buying. */
  isCCrm?: boolean;
  /** The position just chosen, while its settings are loaded. */
  tempPositionId?: Id | null;
  manageModel: ManageModel;
  showCommission?: boolean;
  isCompanyNeed?: boolean;
}

/** The signed-in salesperson, for the whole script runtime. Each login makes the record anew. */
let app: SalesUser = { manageModel: {} };

const SALESPEOPLE = [4, 112, 115, 116, 119];

function takeUser(answer: LoginAnswer) {
  app = {
    ...answer.user_info,
    // Of the position that he has yet to choose.
    role_code: undefined,
    user: answer,
    roleList: answer.org_role ?? [],
    token: answer.user_token,
    passportTicket: answer.passport_ticket,
    app_version: host.device.appVersion,
    device_id: host.device.uniqueId,
    os_version: host.device.systemVersion,
    manageModel: {},
  };
  shared.tracer?.updateParam({ uid: app.sales_id, city_id: app.city_id });
}

function takePosition(position: Position) {
  const { user, manageModel, showCommission, isCompanyNeed } = app;
  // What the last position had and this one lacks must not stay.
  if (user) takeUser(user);
  Object.assign(app, position, { manageModel, showCommission, isCompanyNeed, tempPositionId: null });
  app.isManager = !SALESPEOPLE.includes(Number.parseInt(String(app.role_code), 10));
  app.isCCrm = app.business_type === 'c_crm';
}

/** Names who is signed in, and his position; empty for nobody. Services write ids as numbers or texts. */
export const whoWorks = (position = app.position_id) => (app.sales_id ? `${app.sales_id}/${position}` : '');

/** Where the phone keeps the pages that are open. */
export const OPEN_PAGES = 'persistenceKey';

function forgetStored(...keys: string[]) {
  return Promise.all(keys.map(key => setText(key, ''))).catch(console.log);
}

export const sessionInfo = {
  get app() {
    return app;
  },
  /** Whoever signs in has yet to choose a position: the last one may be somebody else's. */
  set userInfo(answer: LoginAnswer) {
    takeUser(answer);
    userWork.handOver();
    forgetStored('roleInfo', 'faceInfo');
    setRecord('user', answer);
  },
  set roleInfo(position: Position) {
    takePosition(position);
    setRecord('roleInfo', position);
    // Another user's pages are drawn anew; the same one's ask again for what they were refused.
    if (!userWork.handOver(whoWorks())) emit('SIGNED_IN');
  },
  set tempPositionId(id: Id | undefined) {
    app.tempPositionId = id;
  },
};

const hasToken = () => Boolean(app.token && app.roleList?.length);
/** Whether somebody is signed in who has chosen his position. */
export const isAtWork = () => Boolean(app.role_code && hasToken());

/** Whether a salesperson with a chosen position is known, perhaps from an earlier start. */
export async function isLogin() {
  if (isAtWork()) return true;
  const before = app;
  try {
    const user = await getRecord<LoginAnswer>('user');
    const position = await getRecord<Position>('roleInfo');
    // Hosts with a face check of their own may have stored one.
    const face = await getRecord<Position>('faceInfo');
    // Somebody may have signed in or out meanwhile.
    if (user && app === before) {
      takeUser(user);
      if (position || face) takePosition({ ...position, ...face });
      if (isAtWork()) userWork.handOver(whoWorks());
    }
  } catch (failure) {
    console.log(failure);
  }
  return isAtWork();
}

export async function loginStatus(callback: (isSignedIn: boolean, position: Position | undefined) => void) {
  const position = await getRecord<Position>('roleInfo');
  callback(position !== undefined && hasToken(), position);
}

/** Forgets the salesperson at once. */
export async function logout() {
  app = { manageModel: {} };
  userWork.handOver();
  shared.tracer?.updateParam({ uid: undefined, city_id: undefined });
  try {
    host.im.logout();
  } catch (failure) {
    console.log(failure);
  }
  await forgetStored('user', 'roleInfo', 'faceInfo', OPEN_PAGES);
}
