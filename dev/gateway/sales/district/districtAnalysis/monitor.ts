/*
 * Tells how complete the merchants' records are for a group of sellers. Both functions keep only
 * the companies that belong to these sellers and turn counts into percentages with two decimals.
 * The monitor page puts the certification counts on top of the rates for single details, and the
 * dashboard reuses those counts.
 */
import type { SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import type { Seller } from '#dev/samples/sellers';
import type { SampleRun } from '../../../sample';

/**
 * 1 of 3 gives 33.33%. Without merchants the divisor becomes 1, so the rate reads 0.00% instead of
 * NaN%.
 */
const rateOf = (part: number, whole: number) => `${((100 * part) / (whole || 1)).toFixed(2)}%`;

/** How many merchants have handed in what is asked of them. */
export function collectedOf(run: SampleRun, sellers: readonly Seller[]) {
  const companies = run.companies.filter(isOwn(sellers));
  const collected = companies.filter(({ isCertified }) => isCertified).length;
  const counts = {
    应收集商户: companies.length,
    已收集商户: collected,
    未收集商户: companies.length - collected,
  };
  // The counts follow in the order in which they are written above, since their keys serve as the
  // names shown.
  return [
    { name: '总收集完成率', format: rateOf(collected, companies.length) },
    ...Object.entries(counts).map(([name, value]) => ({ name, value, format: String(value) })),
  ];
}

/** What is known of merchants. */
export function monitorOf(run: SampleRun, sellers: readonly Seller[]) {
  const companies = run.companies.filter(isOwn(sellers));
  // A detail counts as known when it is truthy, so an empty text, 0 or undefined lowers the rate.
  const rate = (has: (company: SampleCompany) => unknown) =>
    rateOf(companies.filter(has).length, companies.length);
  return [
    { template: 'BranockMonitorOverview', data: collectedOf(run, sellers) },
    {
      template: 'DataDisplay',
      title: '商户信息',
      data: [
        { name: '联系人', format: rate(({ person }) => person) },
        { name: '收货地址', format: rate(({ address }) => address) },
        { name: '菜系', format: rate(({ mainType }) => mainType) },
        { name: '认证', format: rate(({ isCertified }) => isCertified) },
        { name: '所属企业', format: rate(({ corpId }) => corpId) },
        { name: '菜单照片', format: rate(({ hasMenu }) => hasMenu) },
      ],
    },
  ];
}
