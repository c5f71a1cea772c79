/*
 * Drives the pages in a browser as a user would and checks what reaches `distAdjustPrice`. The
 * first test follows a lower price from the list of areas to the request, then repeats a request
 * from its detail page. The second fills a batch with two sizes of the same goods and has one of
 * them refused. `sent` gathers the calls of a test in order, so later checks count on the earlier
 * steps.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

test('a lower price for a sale area needs a photo, a higher one can be asked for again', async () => {
  const { phone, open, sent } = await salesPhone();
  open('ViewDistrictPriceAdjust');
  await phone.getByText('朝阳售卖区').click();
  await phone.getByText('海淀售卖区').click();
  // The new request is for the area on show.
  await phone.getByRole('button', { name: '去调价' }).first().click();
  // The popup for the area has a button with the same name as the page's, so the last one is meant
  // here.
  await phone.getByRole('button', { name: '去调价' }).last().click();
  // No area was chosen in the popup, so this shows that it starts from the one on show.
  await expect.element(phone.getByText('售卖区：海淀售卖区')).toBeVisible();
  await phone.getByRole('button', { name: '去调价' }).first().click();

  await phone.getByPlaceholder('请输入调整后的商品价格').fill('1.5');
  await userEvent.tab();
  const submit = phone.getByRole('button', { name: '调价至¥1.50，提交申请' });
  // The price is filled in, so the missing photo is what holds the form back.
  await expect.element(submit).toBeDisabled();
  await phone.getByText('上传图片').click();
  // Set before the album is opened, so that the simulated host has a photo to give.
  hostSimulator.nextPhoto('价签');
  await phone.getByText('从相册选择').click();
  // The double click checks that a second press sends nothing: the expected list below has one
  // entry, and `toMatchObject` compares the lengths of arrays.
  await submit.dblClick();
  await expect.element(phone.getByText('已提交，待审核')).toBeVisible();
  expect(sent('distAdjustPrice')).toMatchObject([
    {
      area_id: 82,
      adjust_type: 2,
      sku_list: {
        7000: { ssu_id: 700010, apply_price: '1.50', apply_count: 1, img_urls: [expect.any(String)] },
      },
    },
  ]);

  // Area 81 differs from the 82 used above, so the next check proves that the area comes from this
  // page's parameters.
  open('ViewDistPriceAdjustDetail', { id: 2, areaInfo: { area_id: 81 } });
  await phone.getByRole('button', { name: '再次调价' }).click();
  // No price is typed; the form opens with the one from the earlier request.
  await phone.getByRole('button', { name: '调价至¥184.80，提交申请' }).click();
  await expect.element(phone.getByText('已提交1个商品的调价')).toBeVisible();
  // Entry 0 is the request from the first half. The type is 1 here and 2 there, as this one raises
  // the price.
  expect(sent('distAdjustPrice')[1]).toMatchObject({
    area_id: 81,
    adjust_type: 1,
    sku_list: { 7001: { apply_price: '184.80' } },
  });

  // By now that is the price.
  await phone.getByRole('button', { name: '再次调价' }).click();
  await expect.element(phone.getByRole('button', { name: '调价至¥184.80，提交申请' })).toBeDisabled();
});

test('a batch raises all sizes that it begins with, and takes no further ones of the same goods', async () => {
  const { phone, open, sent, gateway } = await salesPhone();
  // Two sizes, `ssu_id` 700010 and 700050, under one `sku_id`, which is the key of `sku_list`.
  // Sent together they would compete for the same key.
  const dataList = [10, 50].map(size => ({
    sku_id: 7000,
    ssu_id: 700000 + size,
    title: `胡萝卜${size}斤`,
    original_price: 1.8,
  }));
  open('ViewDistBatchTurnUp', { areaInfo: { area_id: 81 }, dataList });
  await phone.getByLabelText('胡萝卜10斤单价').fill('1.9');
  await phone.getByLabelText('胡萝卜50斤单价').fill('2');
  await phone.getByText('添加商品').click();
  await phone.getByPlaceholder('请输入想要搜索的商品').fill('胡萝卜');
  await userEvent.keyboard('{Enter}');
  await phone.getByRole('checkbox').click();
  await phone.getByRole('button', { name: '添加商品' }).click();
  // The batch already holds goods 7000, so adding them from the search is refused with a message.
  await expect.element(phone.getByText('不允许重复添加相同商品：新鲜胡萝卜 10斤')).toBeVisible();

  // Each size goes in a request of its own, and only what was refused is sent again.
  gateway.next({ path: 'distAdjustPrice', answer: { ret: 1, data: '已提交' } });
  // The prepared answers are used up in order: the first size is accepted, the second refused. The
  // later attempt has none prepared and gets the simulator's usual answer.
  gateway.next({ path: 'distAdjustPrice', answer: { ret: 0, error: { msg: '价格过高' } } });
  await phone.getByRole('button', { name: '提交申请' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await phone.getByRole('button', { name: '提交申请' }).click();
  // The toast belongs to the host and isn't on the page, so its state is polled. It counts 1, as
  // the last attempt sent one size.
  await vi.waitFor(() => expect(hostSimulator.state().toast?.msg).toBe('已提交1个商品的调价'));
  const [first, second] = [
    { sku_list: { 7000: { ssu_id: 700010, apply_price: '1.90' } } },
    { sku_list: { 7000: { ssu_id: 700050, apply_price: '2.00' } } },
  ];
  // Three calls in this order: 700010, 700050, then 700050 again. Sending the accepted size once
  // more would make the list too long and fail the test.
  expect(sent('distAdjustPrice')).toMatchObject([first, second, second]);
});
