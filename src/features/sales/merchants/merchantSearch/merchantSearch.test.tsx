import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { guardOpen, pressBack } from '#dev/testing';

type Run = Awaited<ReturnType<typeof salesPhone>>;

async function search({ phone }: Run, keyword: string) {
  const field = phone.getByRole('textbox').last();
  await field.fill(keyword);
  // Nobody types so fast that the page before has only just opened this one.
  await guardOpen();
  (field.element() as HTMLElement).dispatchEvent(
    new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }),
  );
}

test('one keyword finds merchants in several groups, and "more" narrows to one of them', async () => {
  const run = await salesPhone();
  const { phone, gateway, sent } = run;
  run.open('SearchAll');
  await search(run, ' ');
  gateway.next({ path: 'searchPoiBySaler', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  await search(run, '馆');
  // A group that fails takes nothing away from the others.
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('查看更多我的商户')).toBeVisible();
  expect(sent('searchPoiBySaler')).toHaveLength(1);
  await phone.getByText('查看更多公海').click();
  await vi.waitFor(() => expect(sent('searchCompBySaler')).toHaveLength(4));
  expect(sent('searchCompBySaler').at(-1)).toMatchObject({ keywords: '馆', comp_type: '3', tpl_type: 'L' });
  await expect.element(phone.getByRole('tab', { name: '公海' })).toHaveAttribute('aria-selected', 'true');
  await phone.getByLabelText('清除').click();
  await expect.element(phone.getByText('查看更多公海')).not.toBeInTheDocument();
});

test('groups keep their places when what was found is asked for again', async () => {
  const run = await salesPhone();
  const { phone, gateway, sent, answered } = run;
  run.open('SearchAll');
  await search(run, '馆');
  const links = () =>
    phone
      .getByText(/^查看更多/)
      .elements()
      .map(({ textContent }) => textContent);
  await expect.poll(links).toHaveLength(4);
  const before = links();
  gateway.next({ path: 'searchCompBySaler', delay: 500 });
  gateway.next({ path: 'searchPoiBySaler', delay: 300 });
  run.open('StoreDetail', { companyId: 800100 });
  await expect.element(phone.getByText('我要拜访')).toBeVisible();
  await pressBack();
  await vi.waitFor(() => expect(sent('searchCompBySaler')).toHaveLength(6));
  await answered('searchCompBySaler');
  expect(links()).toEqual(before);
});

test('a merchant is only called unknown when all groups have answered', async () => {
  const run = await salesPhone();
  const { phone, gateway } = run;
  run.open('SearchAll');
  gateway.next({ path: 'searchPoiBySaler', answer: { ret: 0, error: { code: 7, msg: '服务繁忙' } } });
  await search(run, '没有这家');
  await phone.getByText('确定').click();
  await phone.getByText('加载失败，请检查网络后重试').click();
  await expect.element(phone.getByText('暂无搜索结果')).toBeVisible();
});

test('all merchants of a group are found, page by page', async () => {
  const run = await salesPhone();
  const { phone, sent } = run;
  hostSimulator.store('searchName', JSON.stringify({ value: '1' }));
  run.open('SearchAll');
  await search(run, '北京市');
  await phone.getByText('查看更多我的商户').click();
  await vi.waitFor(() => {
    phone.getByText('联系').elements().at(-1)?.scrollIntoView();
    expect(sent('searchCompBySaler').at(-1)).toMatchObject({ search_field: 'address', offset: 20 });
  });
});

test('merchants are found by their phone number, and a new keyword searches the chosen pool again', async () => {
  const run = await salesPhone();
  const { phone, sent } = run;
  run.open('ViewSearchType');
  await phone.getByText('手机号').click();
  await expect.element(phone.getByPlaceholder('请输入手机号')).toBeVisible();
  await search(run, '139');
  await expect.element(phone.getByText(/^搜索到/)).toHaveTextContent('搜索到 40 家商户在附近');
  expect(sent('searchCompany')[0]).toMatchObject({
    match_field: ['phone'],
    comp_type: 6,
    offset: 0,
    limit: 8,
  });
  await phone.getByRole('tab', { name: '公海' }).click();
  await phone.getByRole('search').click();
  await expect.element(phone.getByPlaceholder('请输入关键字')).toBeVisible();
  await search(run, '13900030001');
  await vi.waitFor(() =>
    expect(sent('searchCompany').at(-1)).toMatchObject({ keywords: '13900030001', comp_type: 3, offset: 0 }),
  );
});

test('a shop is linked to the merchant that was searched for', async () => {
  const run = await salesPhone();
  const { phone, sent } = run;
  run.open('PotentialStoreDetail', { compete_company_id: 800180 });
  await phone.getByText('关联注册门店').click();
  await search(run, '小渔村面馆');
  await phone.getByText('小渔村面馆').last().click();
  await expect.element(phone.getByText(/^门店选择成功/)).toHaveTextContent('注册商户（小渔村面馆）');
  await phone.getByText('确定').click();
  await expect.element(phone.getByText('查看商户详情')).toBeVisible();
  expect(sent('bindCompeteCompany')).toEqual([
    expect.objectContaining({ company_id: 800112, compete_company_id: 800180 }),
  ]);
});
