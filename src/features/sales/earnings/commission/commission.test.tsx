/*
 * Checks the commission pages as a salesperson uses them, and the grouping of figures by itself.
 * The first two tests open a page in a simulated phone, tap through it and compare what was sent
 * to the service; the last calls figureGroups directly with plain data.
 */
import { expect, test, vi } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { pressBack } from '#dev/testing';
import { figureGroups } from './figureGroups';

test('a salesperson is asked once to read the rules, and reminded until he has', async () => {
  const { phone, sent, open } = await salesPhone();
  open('ViewCommissionNewDetail');
  await phone.getByText('取消').click();
  await vi.waitFor(() => expect(sent('setDoucmentStatus')).toMatchObject([{ status: 3 }]));
  await expect.element(phone.getByText('温馨提示')).not.toBeInTheDocument();
  await expect.element(phone.getByLabelText('未读')).toBeVisible();
  await phone.getByText('佣金制度').click();
  // The list must match in length too, so this proves that cancelling sent 3, reading sent 2, and
  // nothing else was sent.
  await vi.waitFor(() => expect(sent('setDoucmentStatus')).toMatchObject([{ status: 3 }, { status: 2 }]));
  await pressBack();
  await expect.element(phone.getByLabelText('未读')).not.toBeInTheDocument();
});

test('the commission leads to earlier months and to the categories behind a figure', async () => {
  const { phone, gateway, sent, open } = await salesPhone();
  gateway.next({
    path: 'getBdVisualizationDetail',
    // The page asks again when the salesperson comes back to it.
    times: 2,
    answer: {
      ret: 1,
      data: {
        this_interval_desc: '12.01-12.22',
        this_month_number: 0,
        this_month_salary: 0,
        last_month_salary: '6120.00',
        show_history: '1',
        document_status: 2,
        salary_json: [{ group: 2, quota_value: 12, quota_desc: '新开品类(个)' }],
        header_list: [
          { group: 2, header_name: '乐捐', jump_content: 'V-IRE/ViewCategoryNewOpen?query_type=negative' },
        ],
      },
    },
  });
  open('ViewCommissionNewDetail');
  await phone.getByText('12.01-12.22').click();
  await expect.element(phone.getByText('6120.00')).toBeVisible();
  // elements() looks just once and does not wait, so it relies on the awaited check above to have
  // the history on screen.
  expect(phone.getByText('佣金金额').elements()).toHaveLength(2);
  await pressBack();

  await phone.getByText('乐捐', { exact: true }).click();
  await expect.element(phone.getByText('品类新开乐捐')).toBeVisible();
  await phone.getByRole('tab', { name: '米面粮油' }).click();
  await vi.waitFor(() =>
    expect(sent('getOpenComDetail').at(-1)).toMatchObject({
      query_type: 'negative',
      class_type: 2,
      page_num: 1,
      page_size: 5,
    }),
  );
  // No category is picked at first, so the first request must leave the field out altogether.
  expect(sent('getOpenComDetail')[0]).not.toHaveProperty('class_type');
});

test('figures stand by their groups, in the order in which these first appear', () => {
  const [a1, b, a2] = [{ group: 7 }, { group: '3' }, { group: 7 }];
  const header_list = [
    { group: 3, header_name: '旧' },
    { group: 3, header_name: '新' },
  ];
  // Group 3 and group '3' meet because both are compared as strings, and the later of two headers
  // for one group wins. Group 7 has no header; toEqual treats its undefined header as absent.
  expect(figureGroups({ salary_json: [a1, b, a2], header_list })).toEqual([
    { figures: [a1, a2] },
    { header: header_list[1], figures: [b] },
  ]);
});
