/*
 * Turns a sample company into the card that sales lists show, and picks the companies that belong
 * to a pool. A clue gets a thinner card than a merchant: it is identified by `poi_id` and has
 * neither figures nor buttons.
 */
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { distanceText, distanceTo, type SampleCompany } from '#dev/samples/companies';
import { salespeople } from '#dev/samples/salespeople';

/**
 * Spread into a figure or a button to make it open a page.
 */
const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

/** A merchant as the lists of the sales apps get him. */
export function companyCard(
  company: SampleCompany,
  tpl_type = 'A',
  point?: { lat: unknown; lon: unknown },
): StoreCardData {
  // `ownerId` is undefined for a merchant without an owner. That keeps the warning away however
  // long he has been idle, and it is also how `inPool` finds the merchants that nobody has.
  const { id, name, address, person, isClue, ownerId, positionId, todayAmount, idleDays } = company;
  // Shared by the pages that read `companyId`; the price list takes `company_id` and so builds its
  // own query.
  const query = `companyId=${id}`;
  // The warning needs an owner and more than 10 idle days: 10 gives none, 11 gives one. Figures
  // are turned into text because the card shows them as `format`.
  return {
    tpl_type,
    base_info: {
      company_info: { company_name: name, position_id: positionId },
      assist_info: {
        ...(isClue ? { poi_id: id } : { company_id: id }),
        address,
        distance: distanceText(distanceTo(company, point)),
        person_name: person,
        bd_id: ownerId,
        bd_name: salespeople.find(({ sales_id }) => sales_id === ownerId)?.sales_name,
      },
      main_tag: company.isCertified
        ? []
        : [{ name: '未认证', style: { bg_color: '#FEEBEB', font_color: '#FD615B' } }],
    },
    alert_info: ownerId && idleDays > 10 ? [{ name: '即将掉落' }] : [],
    data_info: isClue
      ? []
      : [
          { name: '今日下单', format: String(todayAmount), ...page(`V-IRE/ViewOrderList?${query}`) },
          { name: '未下单天数', format: String(idleDays) },
          { name: '本周拜访', format: String(company.weekVisits) },
        ],
    op_info: isClue
      ? []
      : [
          {
            name: '联系',
            jump_type: 'Tel',
            jump_content: [{ phone: company.phone, list: [{ name: person, role_name: '老板' }] }],
          },
          { name: '拜访', ...page(`V-IRE/ViewVisitHome?${query}`) },
          {
            name: '路线',
            jump_type: 'Nav',
            jump_content: { lat: company.lat, lon: company.lon, address },
          },
          { name: '调价', ...page(`V-IRE/ViewPriceAdjustList?company_id=${id}`) },
          { name: '推荐', ...page(`V-IRE/ViewGoodRecommend?${query}`) },
          {
            name: '同类',
            ...page(`V-IRE/ViewConditionMerchantList?es_condition=${company.mainType}&title=同类商户`),
          },
        ],
  };
}

/** The merchants that a request's `comp_type` means: 1 the sender's own, 3 nobody's. */
export const inPool = (companies: SampleCompany[], compType: unknown, salesId: unknown) =>
  companies.filter(
    ({ isClue, ownerId }) =>
      !isClue && (Number(compType) === 1 ? ownerId === Number(salesId) : ownerId === undefined),
  );
