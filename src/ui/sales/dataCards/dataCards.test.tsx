import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { CustomData } from '../figureGrids/CustomData';
import { TabInfo } from './figures';
import { RankHeader } from './RankHeader';

test('figures stand in as many columns as asked for, also when the number is a text', async () => {
  const press = vi.fn();
  const tabs = ['订单', '商户', '品类', '客单价', '频次'].map((title, key) => ({ key, title, value: key }));
  const view = await screen(<TabInfo colums="4" tabs={tabs} onPress={press} />);
  await view.getByText('频次').click();
  expect(press.mock.calls).toEqual([[4, tabs[4]]]);
  const top = (text: string) => view.getByText(text).element().getBoundingClientRect().top;
  expect(top('客单价')).toBe(top('订单'));
  expect(top('频次')).toBeGreaterThan(top('订单'));
});

test('figures to add tell which one was pressed and give way to a grid that sorts them', async () => {
  const press = vi.fn();
  const data = ['下单金额', '客单价'].map((quota_itme_ch_name, index) => ({
    quota_itme_ch_name,
    quota_itme_en_name: `figure${index}`,
  }));
  const view = await screen(
    <>
      <CustomData data={data} icon="icon/custom_add" onIconPress={press} />
      <CustomData data={data} sortComponent={<Text>拖动排序</Text>} />
      <CustomData sortComponent={<Text>还没有指标</Text>} />
    </>,
  );
  await view.getByRole('button', { name: '客单价' }).click();
  expect(press.mock.calls).toEqual([['figure1', 1]]);
  await expect.element(view.getByText('拖动排序')).toBeVisible();
  await expect.element(view.getByText('还没有指标')).toBeVisible();
  expect(view.getByText('客单价').elements()).toHaveLength(1);
  expect(view.getByText('暂无数据').query()).toBeNull();
});

test('several rankings roll by and can be opened', async () => {
  const press = vi.fn();
  const rankings = ['销售额排名', '新开商户排名'].map((name_cn, id) => ({ id, name_cn }));
  const view = await screen(<RankHeader data={rankings} onPress={press} />);
  const inSight = () => {
    const { left, top } = view.element().getBoundingClientRect();
    return document.elementFromPoint(left + 60, top + 33)?.closest('[tabindex]')?.textContent;
  };
  await expect.poll(inSight).toBe('销售额排名');
  await expect.poll(inSight, { timeout: 8000 }).toBe('新开商户排名');
  await view.getByText('新开商户排名').last().click();
  expect(press.mock.calls).toEqual([[rankings[1], 1]]);
});
