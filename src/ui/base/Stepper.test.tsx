import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { Button } from './Button';
import { Stepper } from './Stepper';

function Order({ submit }: { submit: (count: number) => void }) {
  const [count, setCount] = useState(1);
  return (
    <>
      <Stepper value={count} onChange={setCount} />
      <Button onPress={() => submit(count)}>提交</Button>
    </>
  );
}

test('a button pressed right after typing is handed the typed number', async () => {
  const submit = vi.fn();
  const view = await screen(<Order submit={submit} />);
  await view.getByRole('textbox').click();
  await userEvent.keyboard('12');
  await view.getByText('提交').click();
  await expect.poll(() => submit.mock.calls).toEqual([[12]]);
});

interface OwnerProps {
  report: (count: number) => void;
  /** Gets the way to set another number while the field has the cursor. */
  later: { set?: (count: number) => void };
}

function Owner({ report, later }: OwnerProps) {
  const [count, setCount] = useState(1);
  later.set = setCount;
  const change = (typed: number) => {
    report(typed);
    setCount(typed);
  };
  return <Stepper value={count} onChange={change} />;
}

test('a typed number is forgotten once its owner has set another one', async () => {
  const report = vi.fn();
  const later: OwnerProps['later'] = {};
  const view = await screen(<Owner report={report} later={later} />);
  const field = view.getByRole('textbox');
  await field.click();
  await userEvent.keyboard('2');
  await expect.poll(() => report.mock.calls).toEqual([[2]]);
  later.set?.(0);
  await expect.element(field).toHaveValue('0');
  await userEvent.tab();
  await expect.element(field).toHaveValue('0');
  expect(report).toHaveBeenCalledOnce();
});

test('a number above the range is shown as its end, and can only go down', async () => {
  const change = vi.fn();
  const view = await screen(<Stepper value={1000} onChange={change} />);
  await expect.element(view.getByRole('textbox')).toHaveValue('999');
  await view.getByLabelText('增加').click({ force: true });
  // A finger needs more room than the drawn button.
  const { left, bottom } = view.getByLabelText('减少').element().getBoundingClientRect();
  (document.elementFromPoint(left + 5, bottom + 5) as HTMLElement).click();
  expect(change.mock.calls).toEqual([[998, 'minus']]);
});

test('a disabled stepper takes neither presses nor keys, and tells the faces drawn for it', async () => {
  const change = vi.fn();
  const face = (disabled: boolean) => <Text>{disabled ? '停用' : '可用'}</Text>;
  const view = await screen(
    <>
      <Stepper value={5} disabled onChange={change} renderMinus={face} renderPlus={face} />
      <Stepper value={0} onChange={change} renderMinus={face} renderPlus={face} />
    </>,
  );
  await expect.element(view.getByRole('textbox').first()).toHaveAttribute('readonly');
  await view.getByText('停用').first().click({ force: true });
  expect(change).not.toHaveBeenCalled();
  const faces = view.getByText(/用$/).elements();
  expect(faces.map(({ textContent }) => textContent)).toEqual(['停用', '停用', '停用', '可用']);
});
