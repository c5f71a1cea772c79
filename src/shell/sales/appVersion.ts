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
