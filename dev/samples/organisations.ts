/** The sales organisation, from the top down. Those without others below them have salespeople. */
export const organisations = [
  { org_id: 300, org_name: '北京', above: 0 },
  { org_id: 310, org_name: '朝阳区', above: 300 },
  { org_id: 320, org_name: '海淀区', above: 300 },
  { org_id: 330, org_name: '丰台区', above: 300 },
  { org_id: 311, org_name: '望京组', above: 310 },
  { org_id: 312, org_name: '国贸组', above: 310 },
  { org_id: 313, org_name: '三里屯组', above: 310 },
  { org_id: 321, org_name: '中关村组', above: 320 },
  { org_id: 400, org_name: '成都', above: 0 },
  { org_id: 410, org_name: '武侯区', above: 400 },
  { org_id: 420, org_name: '锦江区', above: 400 },
];

export const organisationsBelow = (id: number) => organisations.filter(({ above }) => above === id);

/** From the top down to it. */
export function pathTo(id: number): typeof organisations {
  const found = organisations.find(({ org_id }) => org_id === id);
  return found ? [...pathTo(found.above), found] : [];
}

/** Where a position stands, as the services tell it. */
export const placeIn = (org_id: number) => ({
  org_id,
  org_path_name: pathTo(org_id)
    .map(({ org_name }) => org_name)
    .join('/'),
});
