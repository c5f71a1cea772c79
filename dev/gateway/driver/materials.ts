import dayjs from 'dayjs';
import { operations } from '#/features/driver/materials/operations';
import { daysAgo } from '#dev/samples/dates';
import { workDays } from '#dev/samples/earnings';
import { linkTo } from '#dev/samples/links';
import { answersTo } from '../sample';

const materials = [
  { code: 'WZ001', name: '蓝色周转筐', held: 6 },
  { code: 'WZ002', name: '保温箱', held: 2 },
  { code: 'WZ014', name: '冷链温度计', held: 1 },
  { code: 'WZ020', name: '液压搬运车', held: 0 },
];

const days = workDays(dayjs().subtract(1, 'month'), dayjs());

/** What the driver holds of a material, each taken on another day of work. */
const piecesOf = ({ code, name, held }: (typeof materials)[number]) =>
  Array.from({ length: held }, (_, place) => ({
    name,
    number: `${code}-${String(place + 1).padStart(3, '0')}`,
    takenOn: days[place + 2],
  }));

export const sampleParams = {
  ViewShouldReturnDetail: { titleName: '蓝色周转筐', materialCode: 'WZ001', limitDate: daysAgo(-7) },
};

export default () =>
  answersTo(operations, {
    getMaterialManager: () => ({
      infoList: materials
        .filter(({ held }) => held > 0)
        .map(({ code, name, held }, place) => ({
          header: {
            name,
            status: { statusName: place ? '使用中' : '即将到期', statusType: place ? 2 : 1 },
            description: `编码 ${code}`,
            address: { name: '朝阳集散地 3号库房' },
          },
          data: [
            { title: '未归还数量', value: `${held}件` },
            {
              title: '应还明细',
              value: dayjs().add(place, 'day').format('MM月DD日前归还'),
              ...linkTo(
                `ViewShouldReturnDetail?materialCode=${code}&limitDate=${dayjs().add(place, 'day').format('YYYY-MM-DD')}`,
              ),
            },
          ],
        })),
      handleButtons: {
        data: [
          { buttonName: '领还明细', buttonType: 'ghost-primary', ...linkTo('ViewMaterialUseDetail') },
          { buttonName: '领用物资', buttonType: 'primary', ...linkTo('ViewMaterialTakeSearch') },
        ],
      },
    }),

    getShouldReturnDetail: ({ materialCode, limitDate }) => {
      const held = materials.filter(({ code }) => code === materialCode).flatMap(piecesOf);
      return {
        infoList: [
          {
            header: { name: '朝阳集散地', description: `请在${limitDate}前归还` },
            data: held.map(({ number, takenOn }, place) => ({
              title: number,
              subTitle: `${takenOn}领用`,
              // A lost piece can't be returned.
              status: place === 5 ? '' : '0',
            })),
            opInfo: {
              data: [
                { buttonName: '归还', buttonType: 'primary' },
                { buttonName: '报损', buttonType: 'ghost-primary' },
              ],
            },
          },
        ],
      };
    },

    getUseDetail: ({ startDate, endDate }) => {
      const [first, last] = [startDate, endDate].map(time => dayjs.unix(time).format('YYYY-MM-DD'));
      return {
        beginTime: startDate,
        endTime: endDate,
        infoList: materials
          .flatMap(piecesOf)
          .filter(({ takenOn }) => first <= takenOn && takenOn <= last)
          .toSorted((one, other) => other.takenOn.localeCompare(one.takenOn))
          .map(({ name, takenOn }) => ({ title: name, subTitle: takenOn, value: '领用 1件' })),
      };
    },

    getMaterialTake: ({ searchKey }) => ({
      infoList: materials
        .filter(({ code }) => code.includes(searchKey.trim().toUpperCase()))
        .map(({ code, name }) => ({ key: code, title: name, value: 0 })),
    }),
  });
