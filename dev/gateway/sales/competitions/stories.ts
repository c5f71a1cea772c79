/*
 * Answers the two requests for a seller's look back on the work done, one for a year and one for
 * half a year. Nearly all values are fixed. Only some dates, the music and a name are worked out.
 */
import dayjs from 'dayjs';
import { storyOperations } from '#/features/sales/competitions/stories/operations';
import { tune } from '#dev/samples/tune';
import { type Handlers, salesAnswersTo } from '../../sample';

/** The story of a year comes out in its last month. */
const year = dayjs().subtract(11, 'month').year();
/**
 * Two years before the year of the story, so that it tells of somebody who isn't new. In December
 * that year is the present one, in other months the one before.
 */
const joined = dayjs(`${year - 2}-03-12`);

export default (): Handlers =>
  salesAnswersTo(storyOperations, {
    // The same for everybody, as the person isn't used.
    getBdYearData: () => ({
      is_new: 0,
      info: {
        entry_date: joined.format('YYYY年M月D日'),
        day_count: dayjs().diff(joined, 'day'),
        first_order_date: joined.add(3, 'day').format('YYYY年M月D日'),
        first_company_name: '老王家常菜',
        sku_name: '土豆,白菜,五花肉,鸡蛋,大米,花生油,生抽',
        visit_cnt: 1286,
        distance: 864_200,
        distance_football: 2160,
        visit_order_cnt: 312,
        most_visit_name: '川香小馆',
        first_visit_name: '老王家常菜',
        new_nums: 46,
        reborn_nums: 18,
        nums_dt: `${year}年9月6日`,
        active_nums: 73,
        company_name: '川香小馆',
        class_top: '蔬菜',
        amount_company_name: '福满楼大酒店',
        class_company_name: '湘里人家',
      },
    }),
    // Here the person does matter, but only for bd_name.
    getHalfYearSummary: (_, person) => ({
      entry_date: '2018-03-12',
      music: tune(),
      tel_visit_family_count: 128,
      tel_visit_person_count: 416,
      company_visit_count: 365,
      company_visit_distance: 812.5,
      first_order_company_name: '川香小馆',
      max_gmv_company_name: '福满楼大酒店',
      max_gmv: 86_420,
      most_sku_name: '土豆',
      increase_rate: 18.25,
      head_img: 'icon/avatar_1',
      bd_name: person.sales_name,
    }),
  });
