import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { drag, screen } from '#dev/testing';
import { Input, type InputProps } from './Input';

function Box({ value: start = '', onChange, ...props }: InputProps) {
  const [value, setValue] = useState(start);
  return (
    <Input
      {...props}
      testID="field"
      value={value}
      onChange={text => {
        onChange?.(text);
        setValue(text);
      }}
    />
  );
}

test('a centred box puts its text to the left until it is left empty', async () => {
  const view = await screen(
    <Box inputAlign="center" placeholder="搜索" prefixIcon="icon_search_outlined" hideIconOnFocus={false} />,
  );
  const field = view.getByTestId('field');
  const left = () => (field.element() as HTMLInputElement).getBoundingClientRect().left;
  await expect.element(field).toBeVisible();
  expect(left()).toBeGreaterThan(150);
  await field.fill('番茄');
  expect(left()).toBeLessThan(50);
  const blur = () => (field.element() as HTMLInputElement).blur();
  blur();
  expect(left()).toBeLessThan(50);
  await userEvent.clear(field);
  blur();
  await expect.poll(left).toBeGreaterThan(150);
});

test('the icon clears the text and leaves the focus where it is', async () => {
  const told = vi.fn();
  const view = await screen(
    <Box
      clearable="YES"
      value="番茄"
      onClear={() => told('clear')}
      onChange={told}
      onSearch={text => told('search', text)}
      onBlur={() => told('blur')}
    />,
  );
  const field = view.getByTestId('field');
  await field.click();
  const icon = document.querySelector('svg') as Element;
  // A finger that scrolls the page may begin on the icon.
  await drag(page.elementLocator(icon), { y: -60 }, 'finger');
  await expect.element(field).toHaveValue('番茄');
  await userEvent.click(icon);
  await expect.element(field).toHaveValue('');
  expect(document.querySelector('svg')).toBeNull();
  await userEvent.keyboard('梨{Enter}');
  await expect.poll(() => told.mock.calls).toEqual([['clear'], [''], ['梨'], ['search', '梨'], ['blur']]);
});

test('a field that is disabled has nothing to clear it', async () => {
  const view = await screen(<Box clearable disabled value="番茄" />);
  await expect.element(view.getByTestId('field')).toHaveValue('番茄');
  expect(document.querySelector('svg')).toBeNull();
});
