/*
 * Opens a merchant's status history with a prepared answer of one passed and one rejected report,
 * checks what is shown of each, and goes on to the page for a new report.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';

test('the history of a merchant says what became of each report, and leads to the next one', async () => {
  const { phone, gateway, open } = await salesPhone();
  // Set before the page opens, since it holds for the next request. Both reports carry an
  // `operation_log`, so that the difference in showing it comes from the verdict alone.
  gateway.next({
    path: 'getApplyHistory',
    answer: {
      ret: 1,
      data: [
        {
          id: 1,
          new_status_name: '停业',
          verify_status: 1,
          verify_status_name: '已通过',
          operation_log: '属实',
        },
        {
          id: 2,
          new_status_name: '无效',
          verify_status: 2,
          verify_status_name: '已驳回',
          operation_log: '仍在营业',
        },
      ],
    },
  });
  open('TbStore', { companyId: 800100 });
  await expect.element(phone.getByText('已通过')).toBeVisible();
  await expect.element(phone.getByText('仍在营业')).toBeVisible();
  // The remark on a passed report stays hidden; only a rejection is explained.
  await expect.element(phone.getByText('属实')).not.toBeInTheDocument();
  await phone.getByText('提报商户异常').click();
  await expect.element(phone.getByText('营业状态').first()).toBeVisible();
});
