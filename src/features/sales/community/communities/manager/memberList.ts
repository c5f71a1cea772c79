import { blockOperations, type MenuEntry } from '#/features/sales/blocks/operations';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { communityOperations } from '../operations';
import type { Member } from './records';

const { getCityDate } = callsOf(blockOperations);
const { getCitySort, getOrgUserType, getOrgTreeNames, getCSalerList, getCOrgListForManager } =
  callsOf(communityOperations);

interface Choice {
  org_id: Id;
  /** The places of what is chosen in the menus. The service says with which view it begins. */
  day: number;
  sort: readonly [field: number, direction: number];
  view?: number;
}

interface Place {
  /** From the top to the organisation on show. */
  path: readonly { org_id?: Id; org_name?: string }[];
  salespeople: number;
}

async function loadMenus() {
  const [days, fields, views] = await Promise.all([getCityDate(), getCitySort(), getOrgUserType()]);
  const sorts = fields.map(({ key, filter_name: name, menu }) => ({ key, name, menu: [...menu].reverse() }));
  const usualView = Math.max(
    views.findLastIndex(({ is_default }) => Number(is_default) === 1),
    0,
  );
  return { days, sorts, views, usualView };
}

export const listsSalespeople = (views: readonly MenuEntry[] = [], view = 0) =>
  Number(views[view]?.value ?? 1) === 1;

const PAGE = 10;

/** Who works below an organisation: its salespeople, or the organisations there. */
export function memberList(org_id: Id) {
  const menus = new Answer(loadMenus, true);
  let shownOrganisation = org_id;

  const rows = new PagedList<Member, Choice, Place>({
    choice: { org_id, day: 0, sort: [0, 0] },
    idOf: member => `${member.bd_id}-${member.position_id}-${member.org_id}`,
    end: 'empty page',
    pageSize: PAGE,
    load: async function load({ pageNum: page, pageSize: limit, ...request }, asked) {
      const { days, sorts, views, usualView } = await menus.known();
      const choice = { ...asked, view: asked.view ?? usualView };
      const isOfPeople = listsSalespeople(views, choice.view);
      const field = sorts[choice.sort[0]];
      const [path, { list, bd_count = 0, ...answer }] = await Promise.all([
        page === 1 ? getOrgTreeNames({ org_id: choice.org_id }) : undefined,
        (isOfPeople ? getCSalerList : getCOrgListForManager)({
          date_type: days[choice.day]?.value ?? 0,
          filter: { key: field?.key || 'all_money', value: field?.menu[choice.sort[1]]?.value || 2 },
          page,
          limit,
          org_id: choice.org_id,
        }),
      ]);
      if (!list && choice.org_id !== shownOrganisation) {
        // Nobody may see that organisation: the one before shows again.
        nativeBridge.showToast(JSON.stringify(answer));
        return load({ ...request, pageNum: 1, pageSize: limit }, { ...choice, org_id: shownOrganisation });
      }
      shownOrganisation = choice.org_id;
      const rest = path && { path, salespeople: isOfPeople ? bd_count : 0 };
      // Only a first page that is short is known to be the whole list: later ones can be short in its middle.
      const total = list && page === 1 && list.length < PAGE ? list.length : undefined;
      return { rows: list, choice, rest, total };
    },
  });
  return { menus, rows };
}
