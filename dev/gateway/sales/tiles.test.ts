import { expect, test } from 'vitest';
import { merchantPoolsOperations } from '#/features/sales/merchants/merchantPools/operations';
import { homeOperations } from '#/features/sales/start/home/operations';
import { salespeople } from '#dev/samples/salespeople';
import { salesSamples } from '../salesService';
import type { Tables } from '../sampleAnswers';
import { askAs, tilesIn } from '../tiles';

const tables: Tables = import.meta.glob('../../../src/{features,shell}/sales/**/operations.ts', {
  eager: true,
});

const [salesperson] = salespeople;
const ask = askAs(tables, salesSamples, salesperson, {
  roleCode: 112,
  positionId: salesperson.positions[0].position_id,
  sales_id: salesperson.sales_id,
});
const all = { offset: 0, limit: 1000, page: 1 };

/** How much each page lists, with the parameters that a tile opens it with. */
const listed: Record<string, (params: object) => Promise<number | undefined>> = {
  ViewStoreLost: async () =>
    (await ask(merchantPoolsOperations, 'getLostCompanyList', { ...all, block_ids: {} })).total,
};

test("what a salesperson's home says of a page is what the page lists", async () => {
  const tiles = tilesIn(await ask(homeOperations, 'homePageHomeIndex')).filter(({ route }) => listed[route]);
  expect(tiles).not.toEqual([]);
  for (const { title, route, params, value } of tiles)
    expect([title, await listed[route](params)]).toEqual([title, value]);
});
