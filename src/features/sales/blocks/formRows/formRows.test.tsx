import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { screen } from '#dev/testing';
import { FormCardPage } from './FormCardPage';
import { InputView } from './InputView';
import { SpeechTextArea } from './SpeechTextArea';

function Form() {
  const [reason, setReason] = useState('送来');
  const [summary, setSummary] = useState('旧的');
  return (
    <>
      <InputView placeholder="原因" maxLength={4} value={reason} onChange={setReason} />
      <SpeechTextArea replaces placeholder="摘要" value={summary} onChange={setSummary} />
    </>
  );
}

test('what is spoken goes to the field whose microphone was pressed last, and to no other', async () => {
  const view = await screen(<Form />);
  const [reason, summary] = ['原因', '摘要'].map(name => view.getByPlaceholder(name));
  const microphones = view.getByLabelText('语音输入');
  await microphones.first().click();
  await microphones.last().click();
  hostSimulator.say('已说明');
  await expect.element(summary).toHaveValue('已说明');
  // The first field's answer comes after all.
  hostSimulator.say('太晚了');
  await microphones.first().click();
  hostSimulator.say('的菜不新鲜');
  await expect.element(reason).toHaveValue('送来的菜不新鲜');
  await expect.element(summary).toHaveValue('已说明');
});

test('a form that is not complete cannot be saved', async () => {
  const save = vi.fn();
  const form = (submitUnAvailable: boolean) => (
    <FormCardPage btnText="新增核查记录" submitUnAvailable={submitUnAvailable} onSubmit={save} />
  );
  const incomplete = await screen(form(true));
  await incomplete.getByText('保 存').click({ force: true });
  expect(save).not.toHaveBeenCalled();
  const complete = await screen(form(false));
  await complete.getByText('新增核查记录').click();
  expect(save).toHaveBeenCalledOnce();
});
