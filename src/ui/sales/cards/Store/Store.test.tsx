import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { PortalHost } from '#/platform/ui/portal';
import { Text } from '#/ui/common/primitives';
import { screen } from '#dev/testing';
import { Category } from './Category';
import type { StoreAssistInfo, StoreCardData } from './records';
import { Store, type StoreProps } from './Store';

const everybody = { person_name: '', driver_name: '王建国', bd_name: '李敏' };
const place = { company_id: 1028836, address: '春熙路', distance: '1.2km' };

const cardOf = (tpl_type: string, assist: StoreAssistInfo = {}): StoreCardData => ({
  tpl_type,
  base_info: {
    company_info: { company_name: '香满园' },
    assist_info: { ...everybody, ...place, owner: { label: '私海' }, ...assist },
    assist_info_list: ['周三送货'],
  },
});

test.each<[string, StoreAssistInfo, string, string]>([
  [
    'A',
    { person_name: '张三' },
    '私海,商家 张三,1028836,春熙路,1.2km',
    '私海,商家 张三,1028836,春熙路,1.2km',
  ],
  ['A', {}, '私海,1028836,春熙路,1.2km', '私海,1028836,春熙路,1.2km'],
  ['E', { driver_name: '' }, '私海,1028836', '私海,1028836'],
  [
    'E',
    { person_name: '张三' },
    '私海,商家 张三,1028836,春熙路,1.2km',
    '私海,商家 张三,1028836,春熙路,1.2km',
  ],
  ['F', {}, '1028836', '1028836'],
  ['O', {}, '私海,销售 李敏,司机 王建国,1028836,春熙路,1.2km', '1028836,春熙路,1.2km'],
  ['?', { company_id: '', poi_id: 7 }, '7,春熙路,1.2km', '7,春熙路,1.2km'],
])('a card of type %s with %j', async (type, assist, text, plainText) => {
  const view = await screen(
    <>
      <Store data={cardOf(type, assist)} />
      <Text>plain</Text>
      <Store data={cardOf(type, assist)} plain />
    </>,
  );
  await expect.element(view.getByText('plain')).toBeVisible();
  const texts = [...view.element().querySelectorAll('[dir=auto]')].map(({ textContent }) => textContent);
  expect(texts.join()).toBe(`香满园,${text},周三送货,plain,香满园,${plainText}`);
});

test('the own controls of a salesperson show where the record has them', async () => {
  const base = cardOf('A');
  const own = (fields: StoreCardData['company_position_maintain_info']) => (
    <Store data={{ ...base, company_position_maintain_info: fields }} />
  );
  const view = await screen(
    <>
      {own({ is_add_next_plan: 1, is_attention: undefined, remark: '' })}
      {own({ is_add_next_plan: 0, is_attention: '1' })}
      {own({ is_add_next_plan: '1', remark: '下午在店' })}
    </>,
  );
  const shown = () => view.element().textContent?.match(/..计划|已?关注|添加备注|下午在店/g);
  await expect.poll(shown).toEqual(['取消计划', '关注', '添加备注', '加入计划', '已关注', '下午在店']);
});

test('every press tells what was pressed', async () => {
  const pressed: unknown[][] = [];
  const names = ['Press', 'LongPress', 'PlanPress', 'FollowPress', 'RemarkPress', 'QuotaPress'] as const;
  const others = ['CategoryPress', 'GoodPress', 'ButtonPress', 'MorePress', 'MenuPress'] as const;
  const handlers = Object.fromEntries(
    [...names, ...others].map(name => [`on${name}`, (...args: unknown[]) => pressed.push([name, ...args])]),
  ) as Partial<StoreProps>;
  const plan = { editable: true, plan_target: [{ target: '试菜' }] };
  const data = {
    ...cardOf('A'),
    data_info: [{ name: '客单价' }],
    business_info: { data_type: 'month', list: [{ quota_name: '蔬菜' }] },
    goods_info: [{ name: '胡萝卜' }],
    op_info: ['联系', '拜访', '路线', '推荐', '转交'].map(name => ({ name })),
    company_position_maintain_info: {
      is_add_next_plan: 0,
      is_attention: 0,
      remark: '',
      visit_plan_info: plan,
    },
  };
  const view = await screen(
    <PortalHost>
      <Store data={data} {...handlers} />
    </PortalHost>,
  );
  const texts = [
    '香满园',
    '加入计划',
    '关注',
    '添加备注',
    '客单价',
    '蔬菜',
    '胡萝卜',
    '拜访',
    '更多',
    '转交',
  ];
  for (const text of texts) await view.getByText(text, { exact: true }).click();
  await view.getByText('香满园').click({ delay: 800 });
  await expect
    .poll(() => pressed)
    .toEqual([
      ['Press', data.base_info],
      ['PlanPress'],
      ['FollowPress'],
      ['RemarkPress'],
      ['QuotaPress', data.data_info[0], 0],
      ['CategoryPress', data.business_info.list[0], 0, 'month'],
      ['GoodPress', data.goods_info[0]],
      ['ButtonPress', data.op_info[1], 1],
      ['MorePress'],
      ['MenuPress', data.op_info[4], 1],
      ['LongPress', { ...data.base_info?.company_info, ...data.base_info?.assist_info }],
    ]);
});

function Page({ data, onPress }: { data: StoreCardData; onPress: (count: number) => void }) {
  const [count, setCount] = useState(0);
  return (
    <>
      <Text onPress={() => setCount(count + 1)}>{`count ${count}`}</Text>
      <Store data={data} style={{ marginTop: count }} onPress={() => onPress(count)} />
    </>
  );
}

test('a page drawn anew leaves its cards as they are, and they still report to its latest callback', async () => {
  const [draw, press] = [vi.fn(), vi.fn()];
  const data = cardOf('A');
  Object.defineProperty(data, 'alert_info', { get: draw });
  const view = await screen(<Page data={data} onPress={press} />);
  await view.getByText('count 0').click();
  await expect.element(view.getByText('count 1')).toBeVisible();
  await view.getByText('香满园').click();
  expect(press.mock.calls).toEqual([[1]]);
  expect(draw).toHaveBeenCalledOnce();
});

test('an alert shows the time that is left, until it has passed', async () => {
  const now = Date.now() / 1000;
  const alerts = [
    { name: '掉落', end_time: now + 86_400 + 3_600 },
    { name: '过期', end_time: now - 5 },
    { name: '无期' },
  ];
  const view = await screen(<Store data={{ alert_info: alerts }} />);
  await expect.element(view.getByText(/^1天0[01]时\d\d分\d\d秒$/).first()).toBeInTheDocument();
  expect(view.getByText(/秒/).elements().length).toBe(view.getByText('掉落').elements().length);
});

test.each([
  [{ assess_actual: 5, assess_target: 0 }, 1],
  [{ assess_actual: '60', assess_target: 120 }, 0.5],
  [{ assess_actual: 0, assess_target: 100 }, 0],
  [{ assess_actual: 'abc', assess_target: 100 }, 0],
])('the bar of %j is filled to %d', async (category, share) => {
  const view = await screen(<Category data={{ list: [{ quota_name: '蔬菜', ...category }] }} />);
  const name = await vi.waitFor(() => view.getByText('蔬菜').element());
  const bar = name.parentElement?.nextElementSibling as Element;
  const filled = bar.firstElementChild?.firstElementChild as Element;
  const whole = bar.getBoundingClientRect().width;
  expect(filled.getBoundingClientRect().width).toBeCloseTo(Math.max(whole * share, 8));
});
