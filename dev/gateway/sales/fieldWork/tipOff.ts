/*
 * Serves the form for reporting what competitors offer: it hands out choices for object, content
 * and source, and thanks for a submission without storing it.
 */
import { tipOffOperations } from '#/features/sales/fieldWork/tipOff/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

/**
 * Types count from 1 in the order given, so inserting a name shifts those after it.
 */
const choices = (...names: string[]) => names.map((name, index) => ({ name, type: index + 1, is_input: 0 }));
const other = (placeHolder: string) => ({ name: '其他', type: 99, is_input: 1, placeHolder });

export default (): Handlers =>
  salesAnswersTo(tipOffOperations, {
    getRevelationInfo: () => ({
      object: [...choices('批发市场', '生鲜平台', '厂家直销'), other('请填写爆料对象')],
      content: [
        ...choices('价格更低', '新品上线', '满减活动', '账期政策'),
        { name: '返利政策', type: 5, is_input: '1', placeHolder: '请说明返利比例和条件' },
        other('请填写爆料内容'),
      ],
      source: [...choices('商户告知', '宣传单', '同行交流'), other('请填写信息来源')],
    }),
    submitRevelationInfo: () => '爆料成功，感谢您的反馈',
  });
