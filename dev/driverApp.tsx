import '#/apps/driver/start';
import type { PageParams } from '#/platform/navigation';
import { mountGateway } from './gateway/testing';
import { hostSimulator } from './simulator/hostSimulator';
import { Phone } from './simulator/screen/Phone';
import { screen } from './testing';

/** A phone with the driver app and a gateway of its own, until the test ends. */
export async function driverPhone() {
  const gateway = mountGateway();
  const phone = await screen(<Phone />);
  return {
    gateway,
    phone,
    open: (page: string, params: PageParams = {}) => hostSimulator.start('DRIVER', { page, ...params }),
    /** The bodies that were sent to an operation, named by the end of its path. */
    sent: (operation: string) =>
      gateway.log.filter(({ path }) => path.endsWith(operation)).map(({ plain }) => plain as PageParams),
  };
}
