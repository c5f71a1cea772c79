import { type ReactNode, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Clipboard, Text } from '#/ui/common/primitives';
import { Provider } from '#/ui/common/theme/Provider';
import { themes } from '#/ui/common/theme/sets';
import { screen } from '#dev/testing';
import { nativeBridge } from '../nativeBridge';
import { CheckGoodsCard } from './CheckGoodsCard';
import { FoldingText } from './FoldingText';
import { failAlert } from './failAlert';
import { type ScanAnswer, ScanResultCard } from './ScanResultCard';
import { SupplierCard } from './SupplierCard';

const draw = (element?: ReactNode) => screen(<Provider value={{ theme: themes.driver }}>{element}</Provider>);

test("a card's figures and buttons stand in three columns, and a press tells the record as it came", async () => {
  const buttons = ['报缺', '收货', '交接', '详情'].map(name => ({ name, actionType: 'page' }));
  const figures = ['应收', '实收', '报缺数', '抽检', '退回'].map((name, current) => ({ name, current }));
  const data = { opInfo: { data: buttons }, quotas: { data: figures } };
  const before = structuredClone(data);
  const onButtonPress = vi.fn();
  const view = await draw(<SupplierCard data={data} onButtonPress={onButtonPress} />);
  const place = (name: string) => view.getByText(name, { exact: true }).element().getBoundingClientRect();

  await view.getByText('详情').click();
  expect(onButtonPress.mock.calls).toEqual([[buttons[3]]]);
  expect(data).toEqual(before);
  for (const [first, third, fourth] of [
    ['应收', '报缺数', '抽检'],
    ['报缺', '交接', '详情'],
  ]) {
    expect(place(third).top).toBe(place(first).top);
    expect(place(fourth).top).toBeGreaterThan(place(first).top);
  }
});

test('a press on the address copies it alone', async () => {
  const copy = vi.spyOn(Clipboard, 'setString').mockImplementation(() => {});
  const toast = vi.spyOn(nativeBridge, 'showToast').mockResolvedValue();
  const header = { name: '供应站', status: { statusName: '' }, address: { name: '天府大道 1 号' } };
  const view = await draw(<SupplierCard data={{ header }} onButtonPress={vi.fn()} />);
  await view.getByText('（点击复制）').click();
  expect(copy.mock.calls).toEqual([['天府大道 1 号']]);
  expect(toast.mock.calls).toEqual([['已复制到剪贴板']]);
});

function Goods({ onNumber }: { onNumber: (number: number) => void }) {
  const [number, setNumber] = useState(4);
  return (
    <>
      <CheckGoodsCard
        goodsData={{ header: { name: '胡萝卜' }, stepper: { number, minNum: 1, maxNum: 5 } }}
        stepperCallBack={onNumber}
      />
      <Text onPress={() => setNumber(2)}>new answer</Text>
    </>
  );
}

test('the quantity stays within its bounds and is the driver’s once the row is drawn', async () => {
  const onNumber = vi.fn();
  const view = await draw(<Goods onNumber={onNumber} />);
  const plus = view.getByLabelText('增加');
  await plus.click();
  await plus.click({ force: true });
  await view.getByText('new answer').click();
  await expect.element(view.getByRole('textbox')).toHaveValue('5');
  expect(onNumber.mock.calls).toEqual([[5]]);
});

test('only a text of several lines can be opened, and closed again', async () => {
  const long = '放在二号门冷库左手第三排货架的最下面一层，'.repeat(3);
  const view = await draw(
    <>
      <FoldingText>冷库</FoldingText>
      <FoldingText style={{ lineHeight: 24 }}>二号门</FoldingText>
      <FoldingText>{long}</FoldingText>
      <Text>below</Text>
    </>,
  );
  const top = () => view.getByText('below').element().getBoundingClientRect().top;
  await expect.element(view.getByText('更多')).toBeVisible();
  const folded = top();
  await view.getByText('更多').click();
  await expect.element(view.getByText('收起')).toBeVisible();
  expect(top()).toBeGreaterThanOrEqual(folded + 2 * 16);
  await view.getByText('收起').click();
  await expect.poll(top).toBe(folded);
});

test('the answer to a code runs its action, but not when one of its buttons is pressed', async () => {
  const doAction = vi.fn();
  const buttonClick = vi.fn();
  const buttons = [{ name: '抽重量' }];
  const answer: ScanAnswer = { titleArray: ['筐 0281'], actionType: 'page', actionContent: 'a', buttons };
  const view = await draw(
    <>
      <ScanResultCard cardData={answer} doAction={doAction} buttonClick={buttonClick} />
      <ScanResultCard cardData={{ titleArray: ['筐 0282'], actionType: '' }} doAction={doAction} />
      <ScanResultCard cardData={{ success: 0 }} />
    </>,
  );
  await view.getByText('抽重量').click();
  await view.getByText('筐 0282').click();
  expect(doAction).not.toHaveBeenCalled();
  expect(buttonClick.mock.calls).toEqual([[buttons[0], buttons]]);
  await view.getByText('筐 0281').click();
  expect(doAction.mock.calls).toEqual([['page', 'a']]);
});

test('a refusal shows only when it leaves a choice, which may be to confirm', async () => {
  const view = await draw();
  const toast = vi.spyOn(nativeBridge, 'showToast').mockResolvedValue();
  const confirmCompleted = vi.fn();
  const alertButtons = [
    { name: '去核对', actionType: 'toast', actionContent: '还有三件' },
    { name: '全部完成', actionType: 'allCheck' },
  ];
  failAlert({ alertMessage: '已拒绝' }, confirmCompleted);
  for (const { name } of alertButtons) {
    failAlert({ alertMessage: '还有商品没有核对', alertButtons }, confirmCompleted);
    await view.getByText(name).click();
    await expect.element(view.getByText(name)).not.toBeInTheDocument();
  }
  expect(view.getByText('已拒绝').query()).toBeNull();
  expect(toast.mock.calls).toEqual([['还有三件']]);
  expect(confirmCompleted).toHaveBeenCalledOnce();
});
