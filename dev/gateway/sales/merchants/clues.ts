import { clueOperations } from '#/features/sales/merchants/clues/operations';
import type { ClueContact, ClueRecord } from '#/features/sales/merchants/clues/shared/records';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '../../sample';
import { mainTypesOf, placeOf, places } from './merchantDetail/descriptions';
import { companyOf } from './merchantDetail/shared';

const named = (...names: string[]) => names.map((name, index) => ({ code: index + 1, name }));

export default ({ companies }: SampleRun): Handlers => {
  const contacts = new Map<number, ClueContact[]>([
    [
      800182,
      [
        { id: 1, name: '王老板', phone: '13900038801' },
        { id: 2, name: '采购小周', phone: '13900039999' },
      ],
    ],
  ]);
  const contactsOf = (poi: unknown) => contacts.get(Number(poi)) ?? [];
  /** What salespeople have written of the places that they put down. */
  const typed = new Map<number, ClueRecord>();
  const clueOf = (poi: unknown) => companyOf(companies, { company_id: poi });

  return salesAnswersTo(clueOperations, {
    checkPoiSim({ list = [] }) {
      const names = list.map(({ name }) => name);
      const known = companies.filter(({ name }) => names.includes(name));
      return { tips: known.length ? '附近已有同名商户' : '', list: known.map(() => ({ repeat: 1 })) };
    },
    addPoi({ name = '', address = '', poi_latitude, poi_longitude, person_name = '', phone = '', ...more }) {
      const id = Math.max(...companies.map(company => company.id)) + 1;
      const { seat_num, main_dish, place, place_remark } = more;
      const company = {
        id,
        name,
        address,
        changes: { place: Number(place), place_remark },
        lat: Number(poi_latitude),
        lon: Number(poi_longitude),
        isClue: true,
      };
      companies.push({
        ...company,
        person: person_name,
        phone,
        todayAmount: 0,
        idleDays: 0,
        isCertified: false,
        weekVisits: 0,
        mainType: 0,
      });
      typed.set(id, { seat_num, main_dish });
      return { poi_id: id };
    },
    getPoiV2({ poi_id }) {
      const clue = clueOf(poi_id);
      const { place, place_remark } = placeOf(clue);
      return {
        poi_id,
        name: clue.name,
        latitude: clue.lat,
        longitude: clue.lon,
        address: clue.address,
        address_full: clue.address,
        store_master: clue.person,
        phone: clue.phone,
        company_mainType: mainTypesOf(clue),
        seat_num: 20 + (clue.id % 60),
        main_dish: '水煮鱼、回锅肉',
        place: places.find(({ id }) => id === place)?.name,
        place_remark,
        ...typed.get(clue.id),
      };
    },
    updatePoi({ poi_id, name, address }) {
      const clue = clueOf(poi_id);
      Object.assign(clue, { name: name ?? clue.name, address: address ?? clue.address });
      return {};
    },
    getPoiInfoEnum: () => ({
      busDayEnum: named('周末', '工作日', '每天').map((day, index) => ({ ...day, code: 3 - index })),
      busHourEnum: named('早市', '午市', '晚市', '夜宵'),
      storeScaleEnum: named('50平以下', '50-200平', '200平以上'),
    }),
    listContact: ({ poi_id }) => contactsOf(poi_id),
    addContact({ poi_id, name, phone, is_master }) {
      if (is_master) Object.assign(clueOf(poi_id), { person: name, phone });
      const known = contactsOf(poi_id);
      contacts.set(Number(poi_id), [...known, { id: Number(poi_id) * 10 + known.length, name, phone }]);
      return {};
    },
    updateContact({ poi_id, id, name, phone }) {
      const known = contactsOf(poi_id).find(contact => contact.id === Number(id));
      if (!known) throw new Refusal('联系人不存在');
      Object.assign(known, { name, phone });
      return {};
    },
    delContact({ id }) {
      for (const [poi, known] of contacts) {
        contacts.set(
          poi,
          known.filter(contact => contact.id !== Number(id)),
        );
      }
      return {};
    },
  });
};

const place = { poi_id: 800185 };

export const sampleParams = {
  OpenStore: place,
  ViewVisitPoiList: place,
  ViewEditPoiOwner: place,
  ViewAimStoreInfo: { companyId: place.poi_id },
};
