import { pathTo } from './organisations';
import { SALES, salespeople } from './salespeople';

/** Everybody who sells, once for each position in which he does. */
export const sellers = salespeople.flatMap(({ sales_id, sales_name, phone, positions }) =>
  positions
    .filter(({ role_code }) => role_code === SALES)
    .map(({ position_id, role_name, business_type, org_id, org_path_name }) => ({
      sales_id,
      sales_name,
      phone,
      position_id,
      role_code: SALES,
      role_name,
      business_type,
      org_id,
      org_path_name,
      org_name: pathTo(org_id).at(-1)?.org_name,
    })),
);

export type Seller = (typeof sellers)[number];

/** What the services name a salesperson by. */
export const nameFields = ({ sales_id, sales_name, position_id, role_code }: Seller) => ({
  bd_id: sales_id,
  bd_name: sales_name,
  position_id,
  role_code,
});

/** Who sells in an organisation and in those below it. */
export const sellersIn = (id: number) =>
  sellers.filter(({ org_id }) => pathTo(org_id).some(organisation => organisation.org_id === id));

/** Who leads the organisations in which somebody sells, the closest first. Nobody leads himself. */
export const managersOf = ({ sales_id, org_id }: Pick<Seller, 'sales_id' | 'org_id'>) =>
  pathTo(org_id)
    .reverse()
    .flatMap(above =>
      salespeople
        .filter(person => person.sales_id !== sales_id)
        .flatMap(({ sales_id, sales_name, phone, positions }) =>
          positions
            .filter(position => position.org_id === above.org_id && position.role_code !== SALES)
            .map(({ position_id, role_code, role_name }) => ({
              sales_id,
              sales_name,
              phone,
              position_id,
              role_code,
              role_name,
            })),
        ),
    );
