/*
 * Presses and types in rendered form rows and checks what reaches their owner and what stays
 * visible.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { Provider } from '../../common/theme/Provider';
import { Item } from './Item';

const kinds = ['中餐', '火锅', '快餐'].map((label, value) => ({ label, value }));

test('a row picks on from its value, also when that comes as a text', async () => {
  const pick = vi.fn();
  const view = await screen(
    <Provider>
      <Item title="商户类型" value="火锅" editable pickerData={kinds} pickerValue={['1']} onPickerOk={pick} />
      <Item title="不可改" value="快餐" disabled pickerData={kinds} onPickerOk={pick} />
    </Provider>,
  );
  await view.getByText('不可改').click();
  await expect.element(view.getByText('完成')).not.toBeInTheDocument();
  await view.getByText('商户类型').click();
  await view.getByText('完成').click();
  // Nothing was turned, so the number 1 shows that the wheel started on 火锅: the text '1' was
  // matched loosely, where no match would have given option 0. `editable` didn't stop the picker.
  expect(pick).toHaveBeenCalledExactlyOnceWith([1], [kinds[1]], kinds);
});

test('a value that the user has changed no longer shows its review', async () => {
  const tipInfo = { result: 2, type: 1, reason: '照片不清晰' };
  const view = await screen(
    <>
      <Item title="营业额" value={0} placeholder="请输入" tipInfo={tipInfo} />
      <Item title="执照" value="新" editType={1} tipInfo={tipInfo} />
    </>,
  );
  // 0 is a value and not an empty one, so the placeholder must not replace it.
  await expect.element(view.getByText('0', { exact: true })).toBeVisible();
  // Both rows got the same reason; the single match is that of the unedited one.
  expect(view.getByText('照片不清晰').elements()).toHaveLength(1);
});

function Rows() {
  const [count, setCount] = useState('49');
  const [address, setAddress] = useState('');
  return (
    <>
      <Item title="群人数" editable clear value={count} onChangeText={setCount} />
      <Item title="居住地址" editable value={address} onChangeText={setAddress} />
    </>
  );
}

test('whoever empties a field goes on typing there, and not where he was before', async () => {
  const view = await screen(<Rows />);
  await view.getByText('居住地址').click();
  await userEvent.keyboard('望京');
  // The cursor is still in 居住地址 here. Clearing must move it to 群人数, or 80 would end up behind 望京.
  await view.getByLabelText('清除').click();
  await userEvent.keyboard('80');
  const typed = view.getByRole('textbox').elements() as HTMLInputElement[];
  expect(typed.map(({ value }) => value)).toEqual(['80', '望京']);
});
