import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';

const first = { id: '800100', address: /^北京市朝阳区望京西路0号/ };
const second = { id: '800102', address: /^北京市朝阳区中关村南大街26号/ };

test('two merchants opened one above the other keep their own record, and buttons act on the one that shows', async () => {
  const { phone, gateway, open, sent } = await salesPhone();
  // What is told of the first merchant comes only after the second one has been opened.
  gateway.next({ path: 'storeInfo', delay: 2500 });
  open('ViewNewStoreDetail', { companyId: first.id });
  await vi.waitFor(() => expect(sent('storeInfo')).toHaveLength(1));
  open('ViewNewStoreDetail', { companyId: second.id });
  await expect.element(phone.getByText(second.address)).toBeVisible();
  await expect.element(phone.getByText(first.address)).toBeInTheDocument();
  await expect.element(phone.getByText(second.address)).toBeVisible();
  hostSimulator.back();
  await expect.element(phone.getByText(second.address)).not.toBeInTheDocument();
  await expect.element(phone.getByText(first.address)).toBeVisible();
  await phone.getByRole('tab', { name: '新品' }).click();
  await vi.waitFor(() =>
    expect(sent('getRecommondTop3Item').at(-1)).toMatchObject({
      company_id: first.id,
      top_category_name_en: 'new',
    }),
  );
});
