import '../../entry/driver';
import { navigatorRegistry } from '#/app/driver/navigatorRegistry';
import { ModuleView } from '#dev/simulator/screen/ModuleView';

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
  await pause(400);
  navigatorRegistry.goBack();
  await pause(400);
};

/** The whole driver app on its pick-up list. */
export default () => <ModuleView module="DRIVER" params={params} />;
