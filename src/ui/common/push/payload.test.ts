import { expect, test } from 'vitest';
import { getPageAndMore } from './payload';

const params = { orderId: 3 };
const panel = { title: '新订单' };
const message = { global_msg_id: 1, module: 'DRIVER', page: 'Orders', params, panel };
const asTexts = { ...message, params: JSON.stringify(params), panel: JSON.stringify(panel) };

test.each([message, asTexts, { extras: message }, JSON.stringify({ extras: JSON.stringify(asTexts) })])(
  'a push message is read however it was wrapped: %o',
  payload => {
    expect(getPageAndMore(payload)).toEqual({ params, panel, route: 'DRIVER/Orders', extras: message });
  },
);

test('a whole route wins, and what can not be read counts as absent', () => {
  const payload = { ...message, jump_url: 'DRIVER/Home', params: '{"orderId"', panel: undefined };
  expect(getPageAndMore(payload)).toMatchObject({ params: {}, panel: undefined, route: 'DRIVER/Home' });
  expect(getPageAndMore('not JSON')).toMatchObject({ params: {}, extras: {} });
});
