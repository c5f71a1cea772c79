import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import { shared } from '#/platform/shared';
import { getRecord, setRecord, setText } from '#/platform/storage';

type Id = string | number;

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
  sales_id?: Id;
  sales_name?: string;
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

export interface SalesUser extends UserFields, Position {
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

/** The signed-in salesperson, for the whole script runtime. */
const app: SalesUser = { manageModel: {} };

const noUser: UserFields = {
  position_id: undefined,
  sales_id: undefined,
  sales_name: undefined,
  phone: undefined,
  city_id: undefined,
  token: undefined,
  org_id: undefined,
  business_code: undefined,
  passport_ticket: undefined,
};

const SALESPEOPLE = [4, 112, 115, 116, 119];

export function syncUserInfo(answer: LoginAnswer = {}) {
  Object.assign(app, answer.user_info ?? noUser, {
    user: answer,
    roleList: answer.org_role ?? [],
    token: answer.user_token,
    passportTicket: answer.passport_ticket,
    app_version: host.device.appVersion,
    device_id: host.device.uniqueId,
    os_version: host.device.systemVersion,
  });
  shared.tracer?.updateParam({ uid: app.sales_id, city_id: app.city_id });
}

export function syncRoleInfo(position: Position = {}) {
  Object.assign(app, position, { tempPositionId: null });
  app.isManager = !SALESPEOPLE.includes(Number.parseInt(String(app.role_code), 10));
  app.isCCrm = app.business_type === 'c_crm';
}

export const sessionInfo = {
  get app() {
    return app;
  },
  set userInfo(answer: LoginAnswer | undefined) {
    // Whoever signs in has yet to choose a position; the last one may be somebody else's.
    app.role_code = undefined;
    syncUserInfo(answer ?? { user_info: {} });
    setRecord('user', answer ?? { user_info: {} });
  },
  set roleInfo(position: Position | undefined) {
    const before = app.position_id;
    syncRoleInfo(position);
    setRecord('roleInfo', position ?? {});
    emit('SIGNED_IN', { isAnotherUser: app.position_id !== before });
  },
  set tempPositionId(id: Id | undefined) {
    app.tempPositionId = id;
  },
};

const hasToken = () => Boolean(app.token && app.roleList?.length);
const isComplete = () => Boolean(app.role_code && hasToken());

/** Whether a salesperson with a chosen position is known, perhaps from an earlier start. */
export async function isLogin() {
  if (isComplete()) return true;
  try {
    syncUserInfo(await getRecord<LoginAnswer>('user'));
    syncRoleInfo(await getRecord<Position>('roleInfo'));
    // Hosts with a face check of their own may have stored one.
    const face = await getRecord<Position>('faceInfo');
    if (face) syncRoleInfo(face);
    return isComplete();
  } catch (failure) {
    console.log(failure);
    return false;
  }
}

export async function loginStatus(callback: (isSignedIn: boolean, position: Position | undefined) => void) {
  const position = await getRecord<Position>('roleInfo');
  callback(position !== undefined && hasToken(), position);
}

/** Forgets the salesperson at once. His last position stays known, so that the next start opens the same module. */
export async function logout() {
  syncUserInfo();
  syncRoleInfo();
  app.manageModel = {};
  try {
    host.im.logout();
  } catch (failure) {
    console.log(failure);
  }
  await Promise.all([setText('user', ''), setText('roleInfo', '')]).catch(console.log);
}
