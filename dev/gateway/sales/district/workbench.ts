import dayjs from 'dayjs';
import { type Todo, workbenchOperations } from '#/features/sales/district/workbench/operations';
import { type Handlers, salesAnswersTo } from '../../sample';

const todos: Todo[] = ['望京小腰', '老王家常菜', '蜀香火锅', '江南小馆', '胡同面馆'].map(
  (merchant, index) => ({
    title: '售后任务待处理',
    desc: `${merchant}的投诉已等待${index + 1}小时，请尽快联系商户`,
    time: dayjs()
      .subtract(index + 1, 'hour')
      .unix(),
    click_url: 'V-IRE/ViewNewStoreDetail',
    click_params: { companyId: 800100 + index },
  }),
);

export default (): Handlers =>
  salesAnswersTo(workbenchOperations, {
    getTodoCount: () => ({ task: todos.length }),
    getTodoTaskList: () => ({ task: todos }),
  });
