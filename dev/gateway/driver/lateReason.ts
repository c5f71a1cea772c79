/*
 * Provides the form on which a driver explains a late departure and accepts what he sends. Both
 * handlers answer only requests marked `lateReason`. A valid submission leaves a mark with the
 * task bill number in the shared `doneTasks`, where other samples of the run can see it.
 */
import { operations } from '#/features/driver/lateReason/operations';
import { answersTo, notMine, Refusal, type SampleRun } from '../sample';

export const sampleParams = {
  ViewLateReason: { sampleTask: 'lateReason', taskbillNo: 'PS1', executePoint: 'startDeliver' },
};

/**
 * Keys restart at '0' for each question, so they identify an option only within its own question.
 */
const optionsOf = (...names: string[]) =>
  names.map((name, index) => ({ key: String(index), name, value: name, status: 'default' }));

const questions = [
  {
    key: 'own',
    name: '司机原因',
    type: 'textSelect',
    ifMutiSelect: 'multi',
    infomation: '与仓库原因只能选一类',
    selectInformation: optionsOf('起床晚', '车辆故障', '路上堵车', '身体不适'),
  },
  {
    key: 'own',
    name: '仓库原因',
    type: 'textSelect',
    ifMutiSelect: 'single',
    selectInformation: optionsOf('分拣未完成', '装车排队时间过长', '缺货等待'),
  },
  { key: 'text', name: '补充说明', type: 'textArea' },
];

export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getLateReasonList: ({ sampleTask }) => {
      if (sampleTask !== 'lateReason') return notMine;
      return {
        titleName: '晚点原因提报',
        notice: '您已晚于计划出发时间，请如实填写原因',
        handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'upload' }] },
        questionInformation: { business: { form: 'late' }, questions },
      };
    },

    submitLateReason: ({ sampleTask, taskbillNo, lng, commitFormBody, executePointParam = '{}' }) => {
      if (sampleTask !== 'lateReason') return notMine;
      // The '{}' default lets a request without the parameter reach this refusal instead of
      // failing in `JSON.parse`. The mark below is set only after both checks have passed.
      if (!lng || !JSON.parse(executePointParam).userLocationInfo) throw new Refusal('未获取到当前位置');
      if (!JSON.parse(commitFormBody).reasonResult.length) throw new Refusal('请填写原因');
      doneTasks.add(`lateReason:${taskbillNo}`);
    },
  });
