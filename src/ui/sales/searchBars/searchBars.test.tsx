import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { SalesSearchBar } from './SalesSearchBar';
import { SearchHeader } from './SearchHeader';

test('a press on a search field puts the cursor into that field', async () => {
  const view = await screen(
    <>
      <SearchHeader hintText="商户" />
      <SearchHeader hintText="商品" textValue={0} onClickCancel={() => {}} />
    </>,
  );
  const field = view.getByPlaceholder('商品');
  const { right, top } = (await vi.waitFor(() => field.element())).getBoundingClientRect();
  // Beside the text, which grows no wider than it may.
  (document.elementFromPoint(right + 3, top + 18) as HTMLElement).click();
  await expect.element(field).toHaveFocus();
  await expect.element(view.getByLabelText('清除')).toBeVisible();
});

test('cancelling a search clears it before the page hears of it', async () => {
  const heard: string[] = [];
  const view = await screen(
    <SalesSearchBar
      value="苹果"
      onChange={text => heard.push(`change ${text}`)}
      onBlur={() => heard.push('blur')}
      onCancel={() => heard.push('cancel')}
    />,
  );
  const cancel = view.getByText('取消');
  await expect.element(view.getByRole('textbox')).toHaveValue('苹果');
  await expect.element(cancel).not.toBeInTheDocument();
  await view.getByRole('textbox').fill('香蕉');
  await cancel.click();
  await expect.element(view.getByRole('textbox')).toHaveValue('');
  await expect.element(cancel).not.toBeInTheDocument();
  expect(heard).toEqual(['change 香蕉', 'change ', 'blur', 'cancel']);
});
