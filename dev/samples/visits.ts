import dayjs, { type Dayjs } from 'dayjs';
import type { AccompanyRecord, CheckRecord } from '#/features/sales/fieldWork/visits/shared/records';
import type { SampleCompany } from './companies';
import { monday } from './dates';
import { managersOf, sellers } from './sellers';

/** A visit to a merchant, or to a place that is none yet, on site or by phone. */
export interface SampleVisit {
  id: number;
  byPhone: boolean;
  /** A call that nobody answered is none. */
  isConnected: boolean;
  company: SampleCompany;
  salesId: number;
  begin: Dayjs;
  /** Missing while the salesperson is there. */
  end?: Dayjs;
  reason: string;
  content: string;
  images: string[];
  contact: { name: string; phone: string };
  address: string;
  position: { lat: number; lon: number };
  /** The manager who came along, and what he recorded of it. */
  manager?: string;
  accompany?: AccompanyRecord;
  checks: CheckRecord[];
}

const reasons = ['日常拜访', '协助解决问题', '信息收集', '逼单', '解决客诉'];
const contents = [
  '与老板核对了本周的采购计划，蔬菜和冻品明天开始下单。',
  '反馈上次的鸡蛋有破损，已协助提交售后，并介绍了满减活动。',
  '店里正在装修，预计下周恢复营业，届时再来确认用量。',
];

/** A moment of today that has passed, another one for every merchant. */
function earlierToday(id: number) {
  const [opening, latest] = [dayjs().startOf('day').hour(9), dayjs().subtract(40, 'minute')];
  const earliest = opening.isBefore(latest) ? opening : latest.startOf('day');
  return latest.subtract((latest.diff(earliest) * ((id * 7) % 20)) / 20, 'millisecond');
}

function pastVisit(company: SampleCompany, daysAgo: number, turn: number): Omit<SampleVisit, 'id'> {
  const byPhone = turn % 3 === 2;
  const planned = dayjs()
    .startOf('day')
    .subtract(daysAgo, 'day')
    .add(9 * 60 + ((company.id * 17 + turn * 50) % 480), 'minute');
  // Some are so short that they are doubted.
  const minutes = company.id % 7 === 3 ? 2 : 12 + (company.id % 25);
  const isOver = planned.add(minutes, 'minute').isBefore(dayjs());
  const begin = isOver ? planned : earlierToday(company.id);
  const seller = sellers.find(({ position_id }) => position_id === company.positionId) ?? sellers[0];
  const manager = !byPhone && company.id % 3 === 0 ? managersOf(seller)[0]?.sales_name : undefined;
  return {
    byPhone,
    isConnected: !byPhone || company.id % 4 !== 0,
    company,
    salesId: seller.sales_id,
    begin,
    end: begin.add(minutes, 'minute'),
    reason: reasons[(company.id + turn) % reasons.length],
    content: contents[(company.id + turn) % contents.length],
    images: byPhone ? [] : [`store_${company.id}`, `list_${company.id}`, `people_${company.id}`],
    contact: { name: company.person, phone: company.phone },
    address: company.address,
    position: { lat: company.lat + 0.0004, lon: company.lon + 0.0003 },
    manager,
    accompany:
      manager && turn % 2 === 0
        ? {
            accomp_name: manager,
            accomp_time: begin.format('YYYY-MM-DD HH:mm'),
            gis_address: company.address,
            accomp_proposal: '多介绍新品',
            accomp_reason: '重点商户',
            imgs: [`store_${company.id}`],
          }
        : undefined,
    checks: [],
  };
}

/** How long it took, or has taken so far. */
export const minutesOf = ({ begin, end = dayjs() }: SampleVisit) => end.diff(begin, 'minute');
/** It was too short. How long it took isn't known where it was told only after it was over. */
export const isDoubted = (visit: SampleVisit) =>
  Boolean(visit.end) && !visit.byPhone && minutesOf(visit) < 3 && !visit.begin.isSame(visit.end);

/** The visits of one run: what one service stores shows in all lists, figures and maps. */
export function sampleVisits(companies: readonly SampleCompany[]) {
  const past = companies
    .filter(({ ownerId, isClue }) => ownerId || isClue)
    .flatMap((company, index) => {
      // A few merchants have been visited today.
      const first = index % 11 === 7 ? 0 : (index % 8) + 1;
      return [0, 1, 2, 3].map(turn => pastVisit(company, first + turn * 9, turn));
    });
  const all: SampleVisit[] = past.map((visit, index) => ({ ...visit, id: 70_000 + index }));
  for (const { company, byPhone, begin } of all) {
    if (!byPhone && !begin.isBefore(monday())) company.weekVisits++;
  }
  return {
    /** The newest first. */
    list: (fits: (visit: SampleVisit) => boolean) =>
      all.filter(fits).sort((one, other) => other.begin.valueOf() - one.begin.valueOf()),
    find: (id: unknown) => all.find(visit => visit.id === Number(id)),
    add(visit: Omit<SampleVisit, 'id' | 'checks'>) {
      const stored = { ...visit, checks: [], id: 70_000 + all.length };
      all.push(stored);
      if (!visit.byPhone) visit.company.weekVisits++;
      return stored;
    },
    /** The visit that a salesperson hasn't ended yet. */
    running: (salesId: number) => all.find(visit => visit.salesId === salesId && !visit.end),
    /** 1 he may be visited, 2 he is being visited, 3 he was today, 4 somebody else is being visited. */
    statusOf({ id }: SampleCompany, salesId: number) {
      const running = this.running(salesId);
      if (running) return running.company.id === id ? 2 : 4;
      const isDone = all.some(
        ({ company, begin, byPhone }) => company.id === id && !byPhone && begin.isSame(dayjs(), 'day'),
      );
      return isDone ? 3 : 1;
    },
  };
}
