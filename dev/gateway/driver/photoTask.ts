import { operations } from '#/features/driver/photoTask/operations';
import { answersTo, notMine, Refusal, type SampleRun } from '../sample';

export const sampleParams = {
  ViewPhotographTaskList: { sampleTask: 'photos', taskbillNo: 'PS2', executePoint: 'startDeliver' },
};

export default ({ doneTasks }: SampleRun) =>
  answersTo(operations, {
    getPhotographList: ({ sampleTask, executePoint }) => {
      if (sampleTask !== 'photos') return notMine;
      const isUnloading = executePoint === 'unLoading';
      return {
        titleName: isUnloading ? '卸货拍照' : '出车拍照',
        handleButtons: { data: [{ name: '提交', buttonType: 'primary', actionType: 'upload' }] },
        photoTaskList: [
          {
            photo: { photoMinCount: 1 },
            imageTips: [isUnloading ? '请拍摄卸货现场' : '请拍摄车厢内货物全貌'],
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
