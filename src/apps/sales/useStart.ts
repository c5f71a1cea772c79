import { useCallback, useEffect, useState } from 'react';
import { host } from '#/platform/host';
import type { PageParams } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
import { homeRoute } from '#/shell/sales/appComponent';
import type { EntryModule } from '#/shell/sales/environment';
import { isAtWork } from '#/shell/sales/session';
import { hasConfig, loadConfig } from '#/shell/sales/userConfig';
import { chooseStart, type Start } from './startPaths';

/** Other home tabs for another kind of user, and once his settings are here. */
const homeNow = () => `${homeRoute()} ${hasConfig()}`;

/**
 * What a module begins with; nothing until that is known. `reviewHome` is for when its home tabs may show again: settings
 * that are still missing are asked for, and tabs that no longer fit the user give way to others, unless a page has been
 * opened above them.
 */
export function useStart(module: EntryModule, params: PageParams, isHomeOnTop: () => boolean) {
  const [start, setStart] = useState<Start & { home: string }>();

  const choose = useCallback(async () => {
    const chosen = await chooseStart(module, params);
    return chosen && { ...chosen, home: homeNow() };
  }, [module, params]);

  useEffect(() => {
    let isOpen = true;
    choose()
      .then(chosen => isOpen && setStart(chosen))
      .catch(reportFault);
    return () => {
      isOpen = false;
    };
  }, [choose]);

  const reviewHome = useCallback(async () => {
    const isConcerned = () => !params.page && isAtWork() && isHomeOnTop();
    if (!start || !isConcerned()) return;
    await loadConfig();
    if (isConcerned() && start.home !== homeNow()) setStart(await choose());
  }, [params, start, choose, isHomeOnTop]);

  useEffect(
    () => host.device.onConnection(isConnected => void (isConnected && reviewHome().catch(reportFault))),
    [reviewHome],
  );

  return { start, reviewHome };
}
