import { setSalesServices } from '#/common-components/sales/services';
import { ShowSheet, ShowToast } from '#/shell/common/hostDialogs';

const log =
  (name: string) =>
  (...given: unknown[]) =>
    console.log(name, ...given);

/** Tells what the pieces of the sales kit ask of the app, where there is none. */
setSalesServices({
  isManager: () => false,
  goPage: log('goPage'),
  jumpTo: log('jumpTo'),
  showToast: msg => ShowToast({ msg }),
  showSheet: ShowSheet,
  callPhone: log('callPhone'),
  callMap: log('callMap'),
});
