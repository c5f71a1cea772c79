import { operations } from '#/features/driver/pickUpCode/operations';
import { merchants } from '#dev/samples/merchants';
import { answersTo, notMine, Refusal, type SampleRun } from '../sample';

const CODE = '8888';

export const sampleParams = {
  ViewPickUpNo: { sampleTask: 'pickUpCode', taskbillNo: 'PS3', executePoint: 'startDeliver' },
};

/** The merchant's code is 8888. */
export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getPickUpNoMessage: ({ sampleTask }) => {
      if (sampleTask !== 'pickUpCode') return notMine;
      const [{ name, phone }] = merchants;
      return {
        customerName: name,
        customerPhone: phone,
        helpUrl: 'https://example.com/pick-up-code',
        business: {},
      };
    },

    submitPickUpNo: ({ sampleTask, taskbillNo, commitFormBody }) => {
      if (sampleTask !== 'pickUpCode') return notMine;
      if (JSON.parse(commitFormBody).deliveryCode !== CODE) throw new Refusal('取货码不正确，请与商户核对');
      doneTasks.add(`pickUpCode:${taskbillNo}`);
    },
  });
