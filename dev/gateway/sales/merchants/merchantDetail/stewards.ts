/*
 * Lists, searches and describes the stewards, and binds merchants to them. The whole link is the
 * steward field of a company in the run: bindCompanyDriver writes it, while the counts and
 * bind_status are read from it for each answer, so a new binding shows at once.
 */
import { stewardOperations } from '#/features/sales/merchants/merchantDetail/stewards/operations';
import type { StewardInfo } from '#/features/sales/merchants/merchantDetail/stewards/records';
import { type Handlers, Refusal, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { stewards } from '#dev/samples/stewards';
import { companyOf } from './shared';

export default ({ companies }: SampleRun): Handlers => {
  const merchantsOf = (steward: string) => companies.filter(company => company.steward === steward);
  // is_bind tells whether he can still take merchants, not whether one is bound to him;
  // bind_status below tells that.
  const row = ({ number, name, star, services, isFull, picture }: (typeof stewards)[number]) => ({
    driver_num: number,
    driver_name: name,
    head_img: picture,
    star,
    service_times_30: services,
    company_count: merchantsOf(number).length,
    is_bind: !isFull,
  });

  return salesAnswersTo(stewardOperations, {
    getDriverList: () => stewards.slice(0, 6).map(row),
    // Without content the search finds everyone, as every string includes the empty one. Page 2
    // with length 10 takes the items 10 to 19.
    getSearchDriverList: ({ content = '', page = 1, length = 10 }) =>
      stewards
        .filter(({ name, phone }) => name.includes(content) || phone.includes(content))
        .slice((page - 1) * length, page * length)
        .map(row),
    getDriverInfo(body): StewardInfo {
      const steward = stewards.find(({ number }) => number === body.driver_num);
      if (!steward) throw new Refusal('没有找到该服务管家');
      // The detailed record has another name for this count, so it is taken out before the rest is
      // spread.
      const { service_times_30: server_times_of_30, ...info } = row(steward);
      return {
        ...info,
        server_times_of_30,
        driver_phone: steward.phone,
        car_type_name: steward.car,
        bind_status: companyOf(companies, body).steward === steward.number ? 1 : 0,
      };
    },
    getDriverCompanyList: ({ driver_num }) => ({
      company_list: merchantsOf(String(driver_num)).map(({ id, name, address }) => ({
        company_id: id,
        company_name: name,
        address,
      })),
    }),
    bindCompanyDriver(body) {
      // An op_type other than 1 unbinds, whatever driver_num says. The number is stored as a
      // string because merchantsOf compares with ===.
      companyOf(companies, body).steward = Number(body.op_type) === 1 ? String(body.driver_num) : undefined;
    },
  });
};

export const sampleParams = {
  ViewSearchDriver: { companyId: 800100 },
  ViewSearchDriverInput: { companyId: 800100 },
  ViewRiderAssign: { companyId: 800100, driverNum: stewards[0].number },
};
