/*
 * Answers requests for handing out tasks to salespeople by way of a map. Merchants are moved
 * closer together once per run, then counted by area and listed by map window. Chosen merchants
 * gather in a set that the whole run shares, until assignTaskToBd turns them into task centre
 * tasks for one position. getBdTaskCompanyList then reads tasks back through the same task store.
 */
import dayjs from 'dayjs';
import { distributionOperations } from '#/features/sales/fieldWork/tasks/distribution/operations';
import type { ServiceArea, TaskCompany } from '#/features/sales/fieldWork/tasks/distribution/records';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { distanceText, distanceTo, type SampleCompany } from '#dev/samples/companies';
import { places } from '#dev/samples/places';
import { sellers } from '#dev/samples/sellers';
import { sellersFor } from '../../whose';

/**
 * The first sample place is the corner where the four areas meet and the point from which
 * distances are measured.
 */
const [{ latitude: LAT, longitude: LON }] = places;
const [WIDTH, HEIGHT] = [0.024, 0.017];

/** Around the sample phone, as corners: west, south, east, north. */
const areas = [
  { area_id: 1, name: '望京片区', box: [LON, LAT, LON + WIDTH, LAT + HEIGHT] },
  { area_id: 2, name: '双井片区', box: [LON, LAT - HEIGHT, LON + WIDTH, LAT] },
  { area_id: 3, name: '中关村南片区', box: [LON - WIDTH, LAT, LON, LAT + HEIGHT] },
  { area_id: 4, name: '方庄片区', box: [LON - WIDTH, LAT - HEIGHT, LON, LAT] },
];
/**
 * West and south edges belong to a box, east and north edges do not, so a point on a shared border
 * is in one area only. With NaN as a coordinate the answer is false.
 */
const isIn = ({ lat, lon }: SampleCompany, [west, south, east, north]: number[]) =>
  lon >= west && lon < east && lat >= south && lat < north;

/** Merchants crowd in the middle of their area, so that the map groups them. */
const crowded = (company: SampleCompany): SampleCompany => {
  // A merchant outside all the boxes is drawn towards the middle of the first area, though it may
  // still end up outside it.
  const [west, south, east, north] = areas.find(({ box }) => isIn(company, box))?.box ?? areas[0].box;
  // Distances from the middle shrink to 0.4: a merchant 0.010 degrees east of it ends up 0.004
  // east. One inside its box therefore stays inside.
  const [lat, lon] = [(south + north) / 2, (west + east) / 2];
  return { ...company, lat: lat + (company.lat - lat) * 0.4, lon: lon + (company.lon - lon) * 0.4 };
};

const taskTypes = [
  { name: '门店信息收集', value: 'brannock_project' },
  { name: '张贴活动海报', value: 'poster' },
];
const remark = {
  id: 31,
  item_name_en: 'remark',
  item_name_cn: '备注',
  item_input_type: 'text',
  is_item_value_required: 0,
} as const;

/** The status of a task that is still to be done. */
const OPEN = 2;

/**
 * Reads "116.4,39.9" as [116.4, 39.9]. An array of ids or a single id works as well, since String
 * joins an array with commas.
 */
const numbers = (corner: unknown) => String(corner).split(',').map(Number);

export default ({ companies, tasks }: SampleRun): Handlers => {
  // Clues are left out. The copies hold the moved positions, so counts, map window and distances
  // agree with each other, while companies keeps the real ones.
  const merchants = companies.filter(({ isClue }) => !isClue).map(crowded);
  // Holds ids only; record looks them up to mark merchants that are already chosen.
  const collected = new Set<number>();

  // The border runs round the box from the south-west corner by way of south-east and north-east
  // to north-west, with longitude before latitude. The box itself is not sent.
  const areaOf = ({ box, ...area }: (typeof areas)[number]): ServiceArea => {
    const [west, south, east, north] = box;
    const company_count = merchants.filter(company => isIn(company, box)).length;
    const border = `${west},${south};${east},${south};${east},${north};${west},${north}`;
    return { ...area, company_count, border };
  };
  const record = (company: SampleCompany): TaskCompany => {
    const { id, name, person, phone, address, lat, lon, positionId, ownerId } = company;
    return {
      comp_type: ownerId ? 1 : 3,
      company_info: {
        company_id: id,
        name,
        person_name: person,
        phone,
        address,
        distance: distanceText(distanceTo(company, { lat: LAT, lon: LON })),
        location: { lat, lon },
        position_id: positionId,
        is_prepare_task: collected.has(id) ? 1 : 0,
      },
      quota_bar: {
        list: [
          { name: '今日下单', value: company.todayAmount },
          { name: '未下单天数', value: company.idleDays },
        ],
      },
    };
  };

  return salesAnswersTo(distributionOperations, {
    getAreaInfo: () => areas.map(areaOf),
    getCompanyListByAreaId({ area_id, center_point, left_top_point, right_bottom_point }) {
      // The corners come as longitude, latitude: top left gives west and north, bottom right east
      // and south. Mixing them up would make a window that contains nothing.
      const [west, north] = numbers(left_top_point);
      const [east, south] = numbers(right_bottom_point);
      // Without a centre point both values are NaN, isIn is false everywhere, and area_id decides.
      // The cast is enough because isIn reads only lat and lon.
      const centre = { lat: Number(center_point?.lat), lon: Number(center_point?.lon) } as SampleCompany;
      // The area under the middle of the map wins over area_id, so it follows when the map is
      // moved. The merchants below depend on the window alone, not on this area.
      const area =
        areas.find(({ box }) => isIn(centre, box)) ?? areas.find(known => known.area_id === Number(area_id));
      return {
        area_data: area && areaOf(area),
        company_data: {
          company_list: merchants
            .filter(company => isIn(company, [west, south, east, north]))
            .map(company => record(company)),
        },
      };
    },
    getPrepareCompanyList() {
      const chosen = merchants.filter(({ id }) => collected.has(id));
      return { company_list: chosen.map(record), total: chosen.length };
    },
    opPrepareTaskCompany({ op_type, company_ids }) {
      for (const id of numbers(company_ids)) {
        // A Set makes adding an id twice or deleting an absent one harmless.
        if (Number(op_type) === 1) collected.add(id);
        else collected.delete(id);
      }
    },
    getTaskOb: (body, person) => ({
      task_list: taskTypes,
      task_end_time: [1, 3, 7].map(days => ({
        name: dayjs().add(days, 'day').format('MM月DD日'),
        value: dayjs().add(days, 'day').endOf('day').unix(),
      })),
      bd_list: sellersFor(body, person).map(({ sales_name: name, position_id: value }) => ({ name, value })),
    }),
    assignTaskToBd({ company_ids, task_type, task_end_time, bd_position_id }) {
      // Ids in the request take the place of the collected ones; without them the whole collection
      // is assigned.
      const assigned = company_ids ? numbers(company_ids) : [...collected];
      for (const company_id of assigned) {
        const known = tasks.centreOf(company_id);
        // The number of tasks already known sets the last digits of the id: the third task of
        // merchant 800104 gets 8001040 + 2 = 8001042. This is why the length is read before the
        // push takes effect.
        known.push({
          type: String(task_type),
          company_id,
          task_id: company_id * 10 + known.length,
          positionId: Number(bd_position_id),
          task_base_info: {
            curr_status: OPEN,
            emergency_level: 1,
            importance_level: 2,
            task_type_name_cn: taskTypes.find(({ value }) => value === task_type)?.name,
            valid_end_at: task_end_time,
          },
          task_item_and_action: [remark],
        });
      }
      // An assignment with its own ids leaves the collection as it was for a later one.
      if (!company_ids) collected.clear();
      return `已为${assigned.length}家商户分配任务`;
    },
    getBdTaskCompanyList({ bd_position_id, task_status, is_service_object_pirvate, page, page_size }) {
      // Looks through all sellers for the position, not only those the asking person may see; an
      // unknown position gives no sellers to search for.
      const all = tasks.centreFor(
        sellers.filter(({ position_id }) => position_id === Number(bd_position_id)),
      );
      // The first filter drops merchants without an owner when the flag is 1 and those with one
      // when it is 0; without a flag both stay.
      const found = merchants
        .filter(({ ownerId }) => is_service_object_pirvate !== (ownerId ? 0 : 1))
        .filter(({ id }) => {
          const states = all
            .filter(({ company_id }) => company_id === id)
            .map(({ task_base_info }) => task_base_info?.curr_status);
          // One open task makes the merchant open, whatever its other tasks are: [3, 2] gives 2.
          // Otherwise the first task decides, and a merchant without tasks has no state and is
          // dropped.
          const state = states.includes(OPEN) ? OPEN : states[0];
          return state && (!Number(task_status) || state === Number(task_status));
        });
      // total counts the matches before paging, so it stays the same from page to page.
      return {
        company_list: pageOf(found, { pageNum: page, pageSize: page_size }).map(record),
        total: found.length,
      };
    },
    jobAssignEntry: () => ({ task_entry_is_on: 1, target_entry_is_on: 1 }),
    targetInitData: (body, person) => ({
      user_list: sellersFor(body, person).map(({ sales_name, position_id }) => ({
        user_name: sales_name,
        position_id,
      })),
      date_list: [1, 2, 3].map(days => dayjs().add(days, 'day').format('YYYY-MM-DD')),
      type_list: [
        { class_name: '已选指标', type_list: [{ target_name: 'GMV', class_id: 1 }] },
        {
          class_name: '交易指标',
          type_list: ['下单商户数', '客单价', '新开商户数'].map(target_name => ({
            target_name,
            class_id: 1,
          })),
        },
        {
          class_name: '服务指标',
          type_list: ['拜访次数', '陪访次数'].map(target_name => ({ target_name, class_id: 2 })),
        },
      ],
    }),
  });
};

export const sampleParams = { ViewBrannockTaskList: { positionId: 7101, title: '赵敏' } };
