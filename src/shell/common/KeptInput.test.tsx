import { beforeEach, expect, test } from 'vitest';
import type { SendingEnd } from '#/platform/events';
import type { PageNavigation } from '#/platform/navigation';
import { KeptInput } from './KeptInput';
import type { KeptForm } from './keptForms';

const onPhone = new Map<string, unknown>();
const keptForm: KeptForm = <Form extends object>(name: string) => ({
  read: async () => onPhone.get(name) as Form | undefined,
  keep: (form: Form | undefined) => void (form ? onPhone.set(name, form) : onPhone.delete(name)),
});
let isCovered = false;
const page = { isFocused: () => !isCovered } as PageNavigation;

function openForm() {
  const form = { text: '' };
  const kept = new KeptInput(keptForm, 'form', () => ({ ...form }), page);
  return {
    kept,
    form,
    type(text: string) {
      form.text = text;
      kept.keepChanges();
    },
    send() {
      let end = (_how: SendingEnd) => {};
      kept.follow(
        new Promise(resolve => {
          end = resolve;
        }),
      );
      return async (how: SendingEnd) => {
        end(how);
        await new Promise(resolve => setTimeout(resolve));
      };
    },
  };
}

beforeEach(() => {
  isCovered = false;
  onPhone.clear();
});

test('a form stays until its last sending is stored, in whatever order the answers come', async () => {
  const { type, send } = openForm();
  type('a');
  const [first, last] = [send(), send()];
  await first('stored');
  expect(onPhone.size).toBe(1);
  await last('stored');
  expect(onPhone.size).toBe(0);
});

test('who has left before the answer finds the form again, and loses nothing of what he adds there', async () => {
  const left = openForm();
  left.type('a');
  const answer = left.send();
  left.kept.leave();
  const again = openForm();
  await again.kept.restore(({ text = '' }) => again.type(text));
  expect(again.form.text).toBe('a');
  again.type('ab');
  await answer('stored');
  expect(onPhone.size).toBe(1);
});

test('the first page of a form stays as long as nobody knows whether the second one has arrived', async () => {
  const { kept, type, send } = openForm();
  type('a');
  isCovered = true;
  await send()('doubtful');
  kept.leave();
  expect(onPhone.size).toBe(1);
  await send()('stored');
  kept.leave();
  expect(onPhone.size).toBe(0);
});

test('who goes on with another record, or is refused after he has left, loses nothing', async () => {
  const { kept, type, send } = openForm();
  type('a');
  const first = send();
  kept.rename('second half');
  await first('stored');
  expect([...onPhone.keys()]).toEqual(['second half']);
  const second = send();
  kept.leave();
  await second('refused');
  expect([...onPhone.keys()]).toEqual(['second half']);
});
