import { getRecord } from '#/platform/storage';
import { sessionInfo } from './session';

/** Whether the app is at least that version. */
export function checkAppVersion(version: string) {
  if (!version) return false;
  const parts = (text: string) => text.split('.').map(part => Number(part) || 0);
  const installed = parts(sessionInfo.app.app_version || '1.0.0');
  const difference = parts(version)
    .map((part, index) => (installed[index] ?? 0) - part)
    .find(Boolean);
  return (difference ?? 0) >= 0;
}

/** Which update of the scripts the host has loaded; it writes that down. */
export async function scriptBuild() {
  const update = await getRecord<{ hotfix_build_id?: string | number }>('pref_app_update_info');
  return update?.hotfix_build_id || 1;
}
