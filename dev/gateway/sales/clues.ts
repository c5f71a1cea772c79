import { clueOperations } from '#/features/sales/clues/operations';
import { type Handlers, type SampleRun, salesAnswersTo } from '../sample';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(clueOperations, {
    checkPoiSim({ list = [] }) {
      const names = list.map(({ name }: { name: string }) => name);
      const known = companies.filter(({ name }) => names.includes(name));
      return { tips: known.length ? '附近已有同名商户' : '', list: known.map(() => ({ repeat: 1 })) };
    },
    addPoi({ name, address, latitude, longitude }) {
      const id = Math.max(...companies.map(company => company.id)) + 1;
      const place = { id, name, address, lat: Number(latitude), lon: Number(longitude), isClue: true };
      companies.push({
        ...place,
        person: '',
        phone: '',
        todayAmount: 0,
        idleDays: 0,
        isCertified: false,
        mainType: 0,
      });
      return {};
    },
  });
