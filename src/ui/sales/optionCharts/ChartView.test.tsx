import { expect, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';
import { ChartView } from '.';

test('a finger drawn across a chart moves its tooltip from day to day', async () => {
  const onTouch = vi.fn();
  const view = await screen(
    <ChartView
      width={300}
      height={200}
      onTouch={onTouch}
      option={{
        tooltip: { trigger: 'axis' },
        xAxis: { type: 'category', data: ['周一', '周二', '周三'] },
        yAxis: { type: 'value', splitNumber: 2 },
        series: [
          { type: 'bar', name: '金额', data: [21, 83, 64] },
          { type: 'line', name: '商户', data: [32, 55, 47] },
        ],
      }}
    />,
  );
  await drag(view.getByText('周二'), { x: 80, y: -60 }, 'finger');
  await expect.element(view.getByText('64')).toBeVisible();
  await expect.element(view.getByText('47')).toBeVisible();
  expect(view.getByText('83').query()).toBeNull();
  expect(onTouch).toHaveBeenCalledTimes(1);
});

test('a pressed slice shows what its template says, line by line', async () => {
  const view = await screen(
    <ChartView
      width={300}
      height={200}
      option={{
        tooltip: { trigger: 'item', formatter: '{a} <br/> {b}: {c} ({d}%)' },
        series: [
          {
            type: 'pie',
            name: '访问来源',
            label: { position: 'inside' },
            data: [{ name: '陪访', value: 5 }],
          },
        ],
      }}
    />,
  );
  await drag(view.getByText('陪访'), { x: 0, y: 0 }, 'finger');
  await expect.element(view.getByText('访问来源')).toBeVisible();
  await expect.element(view.getByText('陪访: 5 (100%)')).toBeVisible();
});
