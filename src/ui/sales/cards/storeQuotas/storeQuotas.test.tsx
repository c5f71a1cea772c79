import { beforeEach, expect, test, vi } from 'vitest';
import { type SalesServices, setSalesServices } from '#/ui/sales/services';
import { screen } from '#dev/testing';
import { Location } from '../storeFields/Location';
import { Tags } from '../storeFields/Tag';
import { DeliverShowCard } from './DeliverShowCard';
import { StoreQuotaRow } from './StoreQuotaRow';

/**
 * One spy serves all the services, with the service's name as first argument, so the order of
 * calls across them can be checked too.
 */
const asked = vi.fn();
beforeEach(() => {
  asked.mockReset();
  const tell =
    (name: string) =>
    (...given: unknown[]) =>
      asked(name, ...given);
  // Only the services these tests reach are given; the double cast gets the partial object past
  // the type.
  setSalesServices({
    goPage: tell('goPage'),
    showToast: tell('showToast'),
    callMap: tell('callMap'),
  } as Partial<SalesServices> as SalesServices);
});

// "order" is listed twice but appears once, at its first place. 100,000 shortens to 10.00w, while
// 12.5 is filled up to 12.50.
test('the fixed figures of a merchant stand in the order that the list gives', async () => {
  const info = { today_order_money: 100_000, normal_cycle_order_avg: '12.5', month_frequency: 3 };
  const view = await screen(
    <>
      <StoreQuotaRow info={info} cards={['last', 'order', 'single', 'cycle', 'order']} />
      <DeliverShowCard info={{ total_amount: 30, order_count: 2 }} />
      <DeliverShowCard info={{ total_amount: 0 }} />
    </>,
  );
  // Text content joins the cells without separators, so this one string fixes the order of figures
  // and names across all three rows.
  await expect
    .element(view)
    .toHaveTextContent(
      '0未下单10.00w下单额12.50客单价3频次¥30.00应收金额2配送订单0SKU0应收金额0配送订单0SKU',
    );
});

// The third figure has a detail but an empty key, so it can't be pressed and its click must leave
// no call.
test('a figure that the service chose opens the order calendar, explains itself or does nothing', async () => {
  const tag_content = [
    { key: 'frequency', val: 3, desc: '频次' },
    { key: 'margin', val: '12%', desc: '毛利率', detail: '按自然月计算' },
    { key: '', val: 7, desc: '品类数', detail: '不显示' },
  ];
  // `cards` is given to show that the chosen figures replace the fixed ones instead of joining
  // them.
  const view = await screen(<StoreQuotaRow info={{ company_id: 8, tag_content }} cards={['order']} />);
  for (const { desc } of tag_content) await view.getByText(desc).click();
  expect(asked.mock.calls).toEqual([
    ['goPage', 'ViewOrderCalender', { companyId: 8 }],
    ['showToast', '按自然月计算'],
  ]);
  expect(view.getByText('下单额').query()).toBeNull();
});

// 新品 has no description, so its click adds no toast. The line break, two characters long, shows as
// one space, yet the map service gets the address with the break still in it and the coordinates
// as strings.
test('a tag explains itself, and an address on one line shows the way to where it says', async () => {
  const address = '春熙路 18 号\r\n后门';
  const view = await screen(
    <>
      <Tags tags={[{ name: '重点', desc: '每周拜访' }, { name: '新品' }]} />
      <Location address={address} location={{ lat: 30.5, lon: 104 }} />
    </>,
  );
  await view.getByText('重点').click();
  await view.getByText('新品').click();
  await view.getByText('春熙路 18 号 后门', { exact: true }).click();
  expect(asked.mock.calls).toEqual([
    ['showToast', '每周拜访'],
    ['callMap', '30.5', '104', address],
  ]);
});
