import { afterEach, inject } from 'vitest';
import type * as navigation from '#/platform/navigation';
import config from '#config';
import { createGateway } from '#dev/gateway';
import { drivers } from '#dev/samples/people';
import { loginAnswer, salespeople } from '#dev/samples/salespeople';
import { createPhone, type System } from './phone';

declare module 'vitest' {
  interface ProvidedContext {
    /** Every check runs on both. */
    system: System;
  }
}

/** A phone with the apps, a signed-in driver and a gateway of its own. What goes wrong on it fails the test. */
export function appPhone() {
  const system = inject('system');
  const gateway = createGateway();
  let lostWith: string | undefined;
  const phone = createPhone({
    system,
    storage: {
      userInfo: JSON.stringify(drivers[0]),
      deviceInfo: JSON.stringify({ platform: system }),
      user: JSON.stringify(loginAnswer(salespeople[0])),
      roleInfo: JSON.stringify(salespeople[0].positions[0]),
    },
    answer: async request => {
      if (lostWith) throw Object.assign(new Error(lostWith), { name: 'TimeoutError' });
      return gateway.handle(request);
    },
  });

  const { ANSWER } = phone.load<typeof navigation>('src/platform/navigation.ts');

  afterEach(() => {
    const problems = phone.takeProblems();
    if (problems.length) throw new Error(problems.join('\n\n'));
  });

  return {
    ...phone,
    system,
    /** Opens a page, with the sample gateway's parameters for it, and gives a function that closes its container. */
    async openPage(module: string, page: string) {
      const address = new URL(`${config.BASE_URL}/params/${module}/${page}`, 'http://localhost');
      const params: navigation.PageParams = await (await gateway.handle(new Request(address))).json();
      // Some pages close when nobody waits for their choice.
      return phone.open(module, { ...params, page, [ANSWER]: () => {} });
    },
    /** From now on, requests end with this reason of Android's. */
    loseNetwork(reason: string) {
      lostWith = reason;
    },
    /** The bodies that were sent to an operation, named by the end of its path. */
    sent: (operation: string) =>
      gateway.log
        .filter(({ path }) => path.endsWith(operation))
        .map(({ plain }) => plain as navigation.PageParams),
  };
}
