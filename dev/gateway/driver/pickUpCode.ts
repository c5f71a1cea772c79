import { operations } from '#/features/driver/pickUpCode/operations';
import config from '#config';
import { daysAgo } from '#dev/samples/dates';
import { taskBillOf, taskBillsOf } from '#dev/samples/taskBills';
import { answersTo, notMine, Refusal, type SampleRun } from '../sample';

const CODE = '8888';

const [, { taskbillNo }] = taskBillsOf(daysAgo(0));
export const sampleParams = {
  ViewPickUpNo: { sampleTask: 'pickUpCode', taskbillNo, executePoint: 'deliver' },
};

/** The last merchant of a round tells his code. */
export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getPickUpNoMessage: ({ sampleTask, taskbillNo }) => {
      if (sampleTask !== 'pickUpCode') return notMine;
      const merchant = taskBillOf(taskbillNo)?.merchants.at(-1);
      if (!merchant) throw new Refusal('任务单不存在');
      return {
        customerName: merchant.name,
        customerPhone: merchant.phone,
        helpUrl: `${config.H5_URL}pick-up-code`,
        business: {},
      };
    },

    submitPickUpNo: ({ sampleTask, taskbillNo, commitFormBody }) => {
      if (sampleTask !== 'pickUpCode') return notMine;
      if (JSON.parse(commitFormBody).deliveryCode !== CODE)
        throw new Refusal(`取货码不正确，请与商户核对（示例商户的取货码是${CODE}）`);
      doneTasks.add(`pickUpCode:${taskbillNo}`);
    },
  });
