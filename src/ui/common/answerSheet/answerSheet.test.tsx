import { expect, test, vi } from 'vitest';
import { pressBack } from '#/platform/framework/backHandler';
import { PortalHost } from '#/platform/ui/portal';
import { screen } from '#dev/testing';
import { KZModal as SalesModal } from '../../sales/KZModal';
import { KZModal } from '../KZModal';
import { AnswerSheetContent } from './AnswerSheetContent';
import type { AnswerSheetData, SurveyQuestion } from './records';

const options = (...names: string[]) => names.map((optionName, index) => ({ id: index + 1, optionName }));

const met: SurveyQuestion = {
  uniqueKey: 'met',
  showType: 'radio',
  question: '见到老板了吗？',
  questionOptionResponse: options('见到了', '没有见到'),
};
const needs: SurveyQuestion = {
  uniqueKey: 'needs',
  showType: 'checkbox',
  question: '需要哪些商品？',
  visibleIf: '({met} contains 1)',
  questionOptionResponse: [
    ...options('蔬菜', '冻品'),
    { id: 3, optionName: '其他', act: 'input', optionExt: { whetherRequired: 1 } },
    { id: 4, optionName: '都不需要', optionExt: { whetherExclusive: 1 } },
  ],
};
const opinion: SurveyQuestion = {
  uniqueKey: 'opinion',
  showType: 'input',
  question: '蔬菜怎么样？',
  questionExt: { maxLength: 10 },
  visibleIf: '({needs} contains 1)',
};

test('questions come and go with the options that they depend on, and so do their answers', async () => {
  const commit = vi.fn((_: object, close?: () => void) => close?.());
  const view = await screen(<PortalHost>{null}</PortalHost>);
  const data: AnswerSheetData = { questionList: [met, needs, opinion], onCommitAction: commit };
  KZModal.popUpAnswerSheet({ data, popupType: 'bottom', maxContentHeight: 600 });
  const button = view.getByRole('button', { name: '提交' });

  await view.getByText('见到了').click();
  await view.getByText('蔬菜', { exact: true }).click();
  await expect.element(button).toBeDisabled();
  await view.getByRole('textbox').click();
  await view.getByRole('textbox').fill('很新鲜');
  await expect.element(button).toBeEnabled();

  await view.getByText('没有见到').click();
  await expect.element(view.getByText('需要哪些商品？')).not.toBeInTheDocument();
  await expect.element(view.getByText('蔬菜怎么样？')).not.toBeInTheDocument();
  await button.click();
  await expect.element(button).not.toBeInTheDocument();
  const answer = { questionOptionIds: [2], questionId: 'met', question: '见到老板了吗？', answerText: '' };
  expect(commit.mock.calls[0][0]).toEqual({ met: answer });
});

test('what a chosen option requires must be entered, and goes when the option is taken back', async () => {
  const answerList = {};
  const question = { ...needs, visibleIf: '' };
  const view = await screen(
    <AnswerSheetContent displayForm="page" data={{ questionList: [question] }} answerList={answerList} />,
  );
  const button = view.getByRole('button', { name: '提交' });
  const other = view.getByText('其他').first();

  await other.click();
  await expect.element(button).toBeDisabled();
  await view.getByRole('textbox').fill('豆瓣酱');
  await expect.element(button).toBeEnabled();
  const entered = { optionId: 3, act: 'input', whetherRequired: 1, actText: '豆瓣酱' };
  expect(answerList).toMatchObject({ needs: { questionOptionIds: [3], answerText: [entered] } });

  await other.click();
  await expect.element(view.getByRole('textbox')).not.toBeInTheDocument();
  expect(answerList).toEqual({});
  await other.click();
  await expect.element(view.getByRole('textbox')).toHaveValue('');
});

test('an amount entered as the upper end alone is the whole range', async () => {
  const answerList = {};
  const amount = { id: 1, optionName: '调味品', act: 'range' };
  const question = { ...needs, visibleIf: '', questionOptionResponse: [amount] };
  const view = await screen(
    <AnswerSheetContent displayForm="page" data={{ questionList: [question] }} answerList={answerList} />,
  );
  await view.getByText('调味品').click();
  const [lower, upper] = [0, 1].map(end => view.getByRole('textbox').nth(end));
  await upper.fill('1');
  await upper.fill('12');
  await expect.element(lower).toHaveValue('12');
  await lower.fill('7');
  await upper.fill('15');
  expect(answerList).toMatchObject({ needs: { answerText: [{ actText: '7,15' }] } });
});

test('a single choice commits itself, or leaves an option that needs the caller to him', async () => {
  const [commit, act] = [vi.fn(), vi.fn()];
  const photo = { id: 3, optionName: '拍照', act: 'camera' };
  const question = { ...met, questionOptionResponse: [...options('见到了'), photo] };
  const data = { questionList: [question], onCommitAction: commit, onItemAction: act };
  const view = await screen(<PortalHost>{null}</PortalHost>);
  KZModal.popUpAnswerSheet({ data, popupType: 'center' });
  await view.getByText('拍照').click();
  expect(act.mock.calls[0].slice(0, 2)).toMatchObject([photo, { met: { questionOptionIds: [3] } }]);
  expect(commit).not.toHaveBeenCalled();
  await view.getByText('见到了').click();
  expect(commit.mock.calls[0][0]).toMatchObject({ met: { questionOptionIds: [1] } });
  const close = act.mock.calls[0][2];
  close();
  await expect.element(view.getByText('见到老板了吗？')).not.toBeInTheDocument();
});

test('the questionnaire of the sales apps closes itself with answers by the ids of its questions', async () => {
  const view = await screen(<PortalHost>{null}</PortalHost>);
  const questionList = [
    { id: 7, showType: 'radio', surveyId: 1, question: '下次拜访', questionOptionResponse: options('明天') },
    { id: 8, showType: 'checkbox', surveyId: 1, question: '聊到了', questionOptionResponse: options('价格') },
  ];
  const ask = (showCloseBtn = true) =>
    SalesModal.popUpAnswerSheet({ showCloseBtn, data: { questionList, afterActionName: '拜访完成' } });
  const answers = ask(false);
  await expect.element(view.getByText('拜访完成')).toBeVisible();
  // Without a way out it has to be answered.
  pressBack();
  await view.getByText('明天').click();
  await view.getByText('价格').click();
  await view.getByText('提交').click();
  await expect.element(view.getByText('拜访完成')).not.toBeInTheDocument();
  const chosen = { questionOptionIds: [1], surveyId: 1 };
  expect(await answers).toEqual({
    7: { ...chosen, questionId: 7, question: '下次拜访' },
    8: { ...chosen, questionId: 8, question: '聊到了' },
  });

  const dismissed = ask();
  await expect.element(view.getByText('拜访完成')).toBeVisible();
  pressBack();
  expect(await dismissed).toBeUndefined();
});

test("a sheet without a title shows its tip, and a question that it can't draw holds nobody", async () => {
  const view = await screen(<PortalHost>{null}</PortalHost>);
  const questionList = [{ id: 9, showType: 'input', question: '想说什么？' }];
  const left = SalesModal.popUpAnswerSheet({
    showCloseBtn: false,
    data: { questionList, questionTips: '填写后可以得到 5 积分' },
  });
  await expect.element(view.getByText('填写后可以得到 5 积分')).toBeVisible();
  await view.getByRole('button', { name: '关闭' }).click();
  expect(await left).toBeUndefined();
});
