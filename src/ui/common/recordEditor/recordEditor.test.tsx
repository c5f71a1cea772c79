/*
 * Runs the record editor in its three forms: a sheet that a press on the children opens, plain
 * rows in a page, and the sheet that `popupConfig` opens. The tests type and press as a user does,
 * then compare the records that the callbacks get with the kinds of the starting values.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Text } from '../primitives';
import { Provider } from '../theme/Provider';
import { MultiInput } from './MultiInput';
import { MultiModal, popupConfig } from './MultiModal';

const value = { count: 3, open: true, area: { id: 1 }, level: 'A' };
/**
 * Only `level` has a setting; the other rows follow the kind of their value.
 */
const config = { level: { type: 'enum', title: '级别', enumList: ['A', 'B', 'C'] } };

test('a record comes back with its values of the kinds they had', async () => {
  const confirm = vi.fn();
  const reset = vi.fn();
  const view = await screen(
    <Provider>
      <MultiInput {...{ value, config }} onConfirmPress={confirm} onResetPress={reset}>
        <Text>编辑</Text>
      </MultiInput>
    </Provider>,
  );
  await view.getByText('编辑').click();
  await view.getByPlaceholder('count').fill('12');
  await view.getByRole('switch').click();
  await view.getByText('A', { exact: true }).click();
  await view.getByText('B', { exact: true }).click();
  // The broken JSON makes `fromFields` throw, so the press on confirm ends in a toast before the
  // sheet is dismissed. The same sheet can then be corrected and confirmed.
  await view.getByPlaceholder('area').fill('{"id":');
  await view.getByText('确认').click();
  await expect.element(view.getByText('内容格式不正确')).toBeVisible();
  expect(confirm).not.toHaveBeenCalled();
  await view.getByPlaceholder('area').fill('{"id":2}');
  await view.getByText('确认').click();
  // The text '12' becomes a number again because `count` was 3 before.
  expect(confirm).toHaveBeenLastCalledWith({ count: 12, open: false, area: { id: 2 }, level: 'B' });

  await view.getByText('编辑').click();
  // Resetting refills the fields from `value` and leaves the sheet open, so it can be confirmed
  // right after.
  await view.getByText('重置').click();
  await expect.element(view.getByPlaceholder('count')).toHaveValue('3');
  await view.getByText('确认').click();
  expect(confirm).toHaveBeenLastCalledWith(value);
  expect(reset).toHaveBeenCalledOnce();
});

test('in a page, a text is reported when the user leaves it', async () => {
  const onBlur = vi.fn();
  const view = await screen(<MultiInput type="view" {...{ value, config, onBlur }} />);
  const count = view.getByPlaceholder('count');
  await count.fill('4');
  // Typing changes the draft alone; the report waits for the blur.
  expect(onBlur).not.toHaveBeenCalled();
  (count.element() as HTMLElement).blur();
  expect(onBlur).toHaveBeenCalledWith({ ...value, count: 4 }, 'count');
  await view.getByRole('switch').click();
  // The page never hands over a new `value`, so the 4 comes from the draft that the editor still
  // holds.
  expect(onBlur).toHaveBeenLastCalledWith({ ...value, count: 4, open: false }, 'open');
});

test('any code opens the editor, also while it is open', async () => {
  const confirm = vi.fn();
  const view = await screen(
    <Provider>
      <MultiModal />
      <Text>page</Text>
    </Provider>,
  );
  await expect.element(view.getByText('page')).toBeVisible();
  popupConfig({ value: { name: '张师傅' } });
  await expect.element(view.getByPlaceholder('name')).toHaveValue('张师傅');
  // The sheet is already open here, so it is the new `value` that swaps the rows from `name` to
  // `phone`.
  popupConfig({ value: { phone: '138' }, onConfirmPress: confirm });
  await expect.element(view.getByPlaceholder('phone')).toHaveValue('138');
  await view.getByText('确认').click();
  expect(confirm).toHaveBeenCalledWith({ phone: '138' });
  await expect.element(view.getByPlaceholder('phone')).not.toBeInTheDocument();
});
