import { useState } from 'react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { Form } from '.';

function Phone() {
  const [value, setValue] = useState('13800138000');
  return <Form.TextInput title="电话" inputType="phone" value={value} onChange={setValue} />;
}

test('a correction inside a phone number stays where it is made', async () => {
  const view = await screen(<Phone />);
  const field = view.getByRole('textbox');
  await field.click();
  (field.element() as HTMLInputElement).setSelectionRange(6, 6);
  // Two digits are replaced; a letter in between changes nothing.
  await userEvent.keyboard('{Backspace}{Backspace}5a6');
  await expect.element(field).toHaveValue('138 5613 8000');
  // The digit opens a group, and the last one has no place any more.
  (field.element() as HTMLInputElement).setSelectionRange(3, 3);
  await userEvent.keyboard('97');
  await expect.element(field).toHaveValue('138 9756 1380');
});
