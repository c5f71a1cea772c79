import { operations } from '#/features/driver/photoTask/operations';
import { answersTo, notMine, Refusal, type SampleRun } from '../sample';

export const sampleParams = {
  ViewPhotographTaskList: { sampleTask: 'photos', taskbillNo: 'PS2', executePoint: 'startDeliver' },
};

export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getPhotographList: ({ sampleTask }) => {
      if (sampleTask !== 'photos') return notMine;
      return {
        titleName: '出车拍照',
        handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'upload' }] },
        photoTaskList: [
          {
            photo: { photoMinCount: 1 },
            imageTips: ['请拍摄车厢内货物全貌'],
            remark: {},
            business: { id: 1 },
          },
          { photo: { photoMinCount: 0 }, imageTips: ['温度计读数（冷藏车）'], business: { id: 2 } },
        ],
      };
    },

    submitPhotographList: ({ sampleTask, taskbillNo, commitFormBody, executePointParam = '{}' }) => {
      if (sampleTask !== 'photos') return notMine;
      if (!JSON.parse(executePointParam).lng) throw new Refusal('未获取到当前位置');
      if (!JSON.parse(commitFormBody)[0].photoArray.length) throw new Refusal('请上传照片');
      doneTasks.add(`photos:${taskbillNo}`);
    },
  });
