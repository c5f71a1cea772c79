import '../../entry/driver';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { phoneState } from '#dev/simulator/phoneState';
import { ModuleView } from '#dev/simulator/screen/ModuleView';
import { draw } from './draw';

const params = { page: 'ViewPickUpList' };

declare global {
  interface Window {
    /** Opens a page over the first one and closes it again. */
    visit?: (page: string) => Promise<void>;
  }
}

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

window.visit = async page => {
  navigatorRegistry.goPage(page);
  await pause(300);
  navigatorRegistry.goBack();
  await pause(300);
  // The simulated phone notes what the app asks of it, a real one doesn't.
  phoneState.update({ calls: [] });
};

// The whole driver app on its pick-up list.
draw(<ModuleView module="DRIVER" params={params} />);
