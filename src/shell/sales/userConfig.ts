import { useSyncExternalStore } from 'react';
import { emit, on } from '#/platform/events';
import { host } from '#/platform/host';
import type { Id } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';
import { randomSalt } from '#/shell/common/salts';
import { callsOf } from './feature';
import { shellOperations } from './operations';
import type { RequestOptions } from './request/answers';
import { type ManageModel, sessionInfo, whoWorks } from './session';
import { userWork } from './userWork';

const { getUserConfig } = callsOf(shellOperations);

/** The last settings on this phone, and whose they are. */
const STORED = 'userConfig';
interface Stored {
  user: string;
  model: ManageModel;
}

/** Whether the settings in use are those that the phone has kept. */
const isKept = userWork.heldForSignIn(() => false);

function apply(model: ManageModel) {
  const { app } = sessionInfo;
  app.manageModel = model;
  app.showCommission = model.is_show_commission === 1;
  app.isCompanyNeed = Number(model.is_company_need) === 1;
  emit('SETTINGS_LOADED');
}

const follow = (listener: () => void) => on('SETTINGS_LOADED', listener);
/** The settings for a component that is drawn anew when others come. */
export const useManageModel = () => useSyncExternalStore(follow, () => sessionInfo.app.manageModel);

/** Loads what the gateway has set for the salesperson, perhaps in another position, and applies it. */
export async function syncConfig(
  params: { positionId?: Id } = {},
  options?: Pick<RequestOptions, 'showLoading' | 'isSilent'>,
) {
  // With a salt the request is signed.
  const answer = await getUserConfig({ salt_index: randomSalt(), ...params }, options);
  const model = answer.manage_model ?? {};
  apply(model);
  isKept.set(false);
  setRecord(STORED, { user: whoWorks(params.positionId), model } satisfies Stored).catch(console.log);
  if (Number(model.display_im) === 1) {
    const { sales_name, token } = sessionInfo.app;
    host.im.autoLogin(false);
    host.im.login(String(sales_name), String(token), 'sso', 'crm').catch(console.log);
  }
  return answer;
}

export const hasConfig = () => Object.keys(sessionInfo.app.manageModel).length > 0;

async function recallConfig() {
  const stored = await getRecord<Stored>(STORED).catch(() => undefined);
  if (stored?.user !== whoWorks() || hasConfig()) return;
  apply(stored.model);
  isKept.set(true);
}

async function load() {
  if (!hasConfig()) await recallConfig();
  const isKnown = hasConfig();
  if (isKnown && !isKept.get()) return;
  const loaded = syncConfig({}, { showLoading: !isKnown }).catch(() => undefined);
  if (!isKnown) await loaded;
}

const running = userWork.heldForSignIn<Promise<void> | undefined>(() => undefined);

/**
 * Sees to it that there are settings, if need be those that the phone has kept; the present ones then come later. Without
 * any, and without the network, it ends all the same.
 */
export function loadConfig() {
  const loading = running.get() ?? load().finally(() => running.set(undefined));
  running.set(loading);
  return loading;
}
