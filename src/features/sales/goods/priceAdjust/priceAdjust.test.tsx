import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { salespeople } from '#dev/samples/salespeople';

const [, , manager] = salespeople;
const OWN = { limit: 20, offset: 0, org_id: 300 };

test('a manager narrows the requests down and decides about one', async () => {
  const { phone, sent, open } = await salesPhone({ person: manager });
  const asked = () => {
    const { limit, offset, org_id, position_id, status, start_date, end_date } =
      sent('getAdjustListV2').at(-1) ?? {};
    return { limit, offset, org_id, position_id, status, start_date, end_date };
  };
  open('ViewPriceCheckRecordList', { showTopMenu: true, title: '调价审核' });
  await expect.poll(asked).toEqual(OWN);

  await phone.getByRole('button', { name: '北京' }).click();
  await phone.getByText('朝阳区').click();
  await phone.getByText('望京组').click();
  await phone.getByText('赵敏').click();
  await phone.getByText('确定').click();
  await expect.element(phone.getByRole('button', { name: '赵敏' })).toBeVisible();
  await expect.poll(asked).toEqual({ limit: 20, offset: 0, position_id: 7101 });

  await phone.getByRole('button', { name: '全部' }).click();
  await phone.getByRole('checkbox', { name: '待审核' }).click();
  await phone.getByText('确定').click();
  await expect.poll(asked).toEqual({ limit: 20, offset: 0, position_id: 7101, status: 0 });

  await phone
    .getByRole('button', { name: /东北大叔/ })
    .first()
    .click();
  await phone.getByText('同意调价').click();
  await phone.getByText('知道了').click();
  await expect.element(phone.getByText('审核完成')).toBeVisible();
  await expect.element(phone.getByText('商品调价详情')).not.toBeInTheDocument();
  expect(sent('adjustPriceReview')).toMatchObject([{ status: 1 }]);
});
