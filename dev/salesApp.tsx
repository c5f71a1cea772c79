import { onTestFinished, vi } from 'vitest';
import { begin } from '#/apps/sales/start';
import { ANSWER, type PageParams } from '#/platform/navigation';
import type { EntryModule } from '#/shell/sales/environment';
import { logout } from '#/shell/sales/session';
import { mountGateway } from './gateway/testing';
import { type SampleSalesperson, salespeople } from './samples/salespeople';
import { hostSimulator } from './simulator/hostSimulator';
import { Phone } from './simulator/screen/Phone';
import { signInSales } from './simulator/services/storage';
import { screen } from './testing';

// Some tests use the app without opening a page.
begin();

interface Options {
  person?: SampleSalesperson;
  /** Which of his positions he works in. */
  position?: number;
}

/** A phone with the sales apps, a signed-in salesperson and a gateway of its own, until the test ends. */
export async function salesPhone({ person = salespeople[0], position = 0 }: Options = {}) {
  const gateway = mountGateway();
  signInSales(person, person.positions[position]);
  onTestFinished(logout);
  const phone = await screen(<Phone />);
  const requestsTo = (operation: string) => gateway.log.filter(({ path }) => path.endsWith(`/${operation}`));
  return {
    gateway,
    phone,
    open: (page: string, params: PageParams = {}, module: EntryModule = 'V-IRE') =>
      hostSimulator.start(module, { page, ...params }),
    /** Opens a page as one does that waits for a choice. */
    ask: (page: string, params: PageParams = {}) =>
      new Promise<unknown>(
        answer => void hostSimulator.start('V-IRE', { page, ...params, [ANSWER]: answer }),
      ),
    /** The bodies that were sent to an operation. */
    sent: (operation: string) => requestsTo(operation).map(({ plain }) => plain as PageParams),
    /** Waits until an operation has given all its answers, late ones too, and the page has drawn what it makes of them. */
    async answered(operation: string) {
      await vi.waitUntil(() => requestsTo(operation).every(({ answer }) => answer !== undefined), 5000);
      await new Promise(resolve => requestAnimationFrame(() => requestAnimationFrame(resolve)));
    },
  };
}
