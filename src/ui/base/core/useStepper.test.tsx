import { useState } from 'react';
import { Text, TextInput, TouchableOpacity, View } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { type Locator, userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { usePress } from './pendingInput';
import { type StepperRules, useStepper } from './useStepper';

let told: unknown[];
beforeEach(() => {
  told = [];
});

function Stepper(rules: StepperRules) {
  const { field, minus, plus } = useStepper(rules);
  return (
    <View>
      <TouchableOpacity {...minus}>
        <Text>minus</Text>
      </TouchableOpacity>
      <TextInput {...field} testID="number" />
      <TouchableOpacity {...plus}>
        <Text>plus</Text>
      </TouchableOpacity>
    </View>
  );
}

function Order({ start, ...rules }: StepperRules & { start?: number }) {
  const [value, setValue] = useState(start);
  const submit = usePress(() => void told.push(`submit ${value}`));
  return (
    <View>
      <Stepper
        {...rules}
        value={value}
        onChange={(next, source) => {
          told.push([next, source]);
          setValue(next);
        }}
      />
      <TouchableOpacity onPress={submit}>
        <Text>submit</Text>
      </TouchableOpacity>
    </View>
  );
}

/** Key by key, as people do. */
async function type(field: Locator, keys: string) {
  await field.click();
  await userEvent.keyboard(keys);
}

test('a number typed just before a press is handed over with it', async () => {
  const view = await screen(<Order start={1} />);
  await type(view.getByTestId('number'), '12');
  await view.getByText('submit').click();
  await expect.poll(() => told).toEqual([[12, 'input'], 'submit 12']);
});

test('a typed number is reported once after a pause, within the range', async () => {
  const view = await screen(<Order start={1} max={20} debounce={100} />);
  const field = view.getByTestId('number');
  await type(field, '15');
  await expect.poll(() => told).toEqual([[15, 'input']]);
  await type(field, '90');
  const both = [
    [15, 'input'],
    [20, 'input'],
  ];
  await expect.poll(() => told).toEqual(both);
  await view.getByText('submit').click();
  await expect.element(field).toHaveValue('20');
  await expect.poll(() => told).toEqual([...both, 'submit 20']);
});

test('a slowly typed number is left alone until the field is left', async () => {
  const view = await screen(<Order start={10} min={10} decimalLength={1} debounce={50} />);
  const field = view.getByTestId('number');
  await type(field, '12');
  await expect.poll(() => told).toEqual([[12, 'input']]);
  await userEvent.keyboard('{Backspace}');
  await expect.poll(() => told).toHaveLength(2);
  await userEvent.keyboard('5.2');
  await expect.poll(() => told.at(-1)).toEqual([15.2, 'input']);
  await userEvent.keyboard('{Backspace}');
  await expect.poll(() => told.at(-1)).toEqual([15, 'input']);
  await expect.element(field).toHaveValue('15.');
  (field.element() as HTMLElement).blur();
  await expect.element(field).toHaveValue('15.0');
});

test('a step takes a half-typed number as its start, and only the step is reported', async () => {
  const view = await screen(<Order start={1} debounce={60_000} />);
  await type(view.getByTestId('number'), '15');
  await view.getByText('plus').click();
  await expect.element(view.getByTestId('number')).toHaveValue('16');
  expect(told).toEqual([[16, 'plus']]);
});

test('decimals add up, and an empty field is neither NaN nor lost', async () => {
  const view = await screen(<Order decimalLength={2} step={0.1} min={0.1} />);
  const field = view.getByTestId('number');
  await expect.element(field).toHaveValue('');
  for (let press = 0; press < 3; press++) await view.getByText('plus').click();
  await expect.element(field).toHaveValue('0.30');
  await userEvent.clear(field);
  (field.element() as HTMLElement).blur();
  await expect.element(field).toHaveValue('0.30');
  expect(told).toEqual([
    [0.1, 'plus'],
    [0.2, 'plus'],
    [0.3, 'plus'],
  ]);
});
