import { shoppingCartOperations } from '#/features/sales/trade/shoppingCart/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf, isOwn } from '../merchants/merchantDetail/shared';

/** Some merchants haven't chosen anything. */
const chosenBy = (id: number) => goods.slice(0, (Math.floor(id / 4) % 4) * 3);

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(shoppingCartOperations, {
    companyCartCompanyList({ pageNo, pageSize, ...body }: RequestBody, person) {
      return companies
        .filter(company => isOwn(company, body, person) && chosenBy(company.id).length)
        .map(({ id, name }) => ({ company_id: id, company_name: name, cart_ssu_num: chosenBy(id).length }))
        .slice((pageNo - 1) * pageSize, pageNo * pageSize);
    },
    companySSUList(body) {
      const { id, phone } = companyOf(companies, body);
      return {
        company_phone: phone,
        ssu_info: chosenBy(id).map(({ name, spec, price, picture }, index) => ({
          ssu_img: picture,
          ssu_name: name,
          format: spec,
          price,
          ssu_num: index + 1,
        })),
      };
    },
  });

export const sampleParams = { ViewShoppingCartList: { company_id: 800102 } };
