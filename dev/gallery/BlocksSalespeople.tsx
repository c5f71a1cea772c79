/*
 * Shows a page for choosing a salesperson, then cards for teams, their figures and their ranks.
 * The page loads its list through salespeopleList, whereas the cards use constants that build on
 * each other: fields go into team, and team together with dayFigures goes into ranking. A change
 * to an early constant therefore reaches the later samples too.
 */
import { useEffect, useState } from 'react';
import { Rank } from '#/features/sales/blocks/salespeople/Rank';
import { SalerCard } from '#/features/sales/blocks/salespeople/SalerCard';
import { salespeopleList } from '#/features/sales/blocks/salespeople/salespeopleList';
import { TeamFigureItem, type TeamFigures } from '#/features/sales/blocks/salespeople/TeamFigureItem';
import { TeamListItem, type TeamMember } from '#/features/sales/blocks/salespeople/TeamListItem';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { View } from '#/ui/common/primitives';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

/**
 * Pressing a card calls close, so making a choice also leaves the page.
 */
function Salespeople({ close }: SamplePageProps) {
  const [list] = useState(() => salespeopleList());
  // Loading starts with show and a first argument, not with a plain refresh.
  useEffect(() => void list.show(''), [list]);
  return (
    <SalesPage title="选择销售">
      <SalesList
        list={list}
        contentContainerStyle={{ padding: 12, gap: 12 }}
        renderItem={({ item }) => <SalerCard info={item} onPress={close} />}
      />
    </SalesPage>
  );
}

/**
 * Entries are objects or the number -1, as the third one is, so code that walks through them must
 * tell the two apart before reading field. Keys such as field_toast, is_warning and the field_dr
 * pair are present only on some entries.
 */
const fields: TeamMember['fields'] = [
  {
    field: 'amount',
    field_value: '12.86w',
    field_desc: '今日下单额',
    field_dr_desc: '环比',
    field_dr_value: '+3%',
  },
  { field: 'order', field_value: '126', field_desc: '下单商户数', field_toast: '今日下过单的私海商户' },
  -1,
  { field: 'visit', field_value: '0', field_desc: '今日拜访', is_warning: 1 },
  { field: 'fresh', field_value: '38.2%', field_desc: '生鲜品类销售额在全部销售额中的占比' },
  { field: 'new', field_value: '15', field_desc: '新开商户' },
];

/**
 * The second team has no bd_name or role_code, and its slice keeps four entries: amount, order,
 * the -1 and visit. org_name serves as the React key in both lists below and has to stay unique.
 */
const team: TeamMember[] = [
  {
    isOrg: 1,
    bd_name: '欧阳春晓（华北大区朝阳望京组）',
    role_code: 115,
    org_name: '华北大区/朝阳/望京组',
    fields,
  },
  { isOrg: 2, org_name: '华北大区/朝阳/双井组', fields: fields.slice(0, 4) },
];

/**
 * The same day's figures are spread into both ranking entries.
 */
const dayFigures = { company_new: 3, company_resur: 1, day_live: 26, sku_avg: 4.25, all_money: 12860.5 };

/**
 * newValue repeats the figure that filter names: 12860.5 for all_money and 26 for day_live. Keep
 * it in step with dayFigures, because nothing derives it. The member is spread first, so a figure
 * or field written later wins over one of the same name.
 */
const ranking: TeamFigures[] = [
  { ...team[0], ...dayFigures, filter: 'all_money', newValue: 12860.5, totalValue: 20000 },
  { ...team[1], ...dayFigures, bd_count: 8, filter: 'day_live', newValue: 26, totalValue: 80 },
];

/** Salespeople to find, to choose and to compare. */
export default function BlocksSalespeople() {
  // The index given to the team items is the one from map, so the first item gets 0 and not 1.
  return (
    <>
      <PageSample name="salespeopleList, SalerCard" page={Salespeople} />
      <Sample name="TeamListItem">
        <View style={{ marginHorizontal: -12, gap: 8, backgroundColor: '#F5F5F5' }}>
          {team.map((info, index) => (
            <TeamListItem
              key={info.org_name}
              info={info}
              index={index}
              onClick={() => console.log('open')}
              orderClick={console.log}
              taskClick={() => console.log('tasks')}
            />
          ))}
        </View>
      </Sample>
      <Sample name="TeamFigureItem">
        <View style={{ marginHorizontal: -12, gap: 8, padding: 8, backgroundColor: '#F5F5F5' }}>
          {ranking.map((info, index) => (
            <TeamFigureItem
              key={info.org_name}
              info={info}
              index={index}
              onClick={() => console.log('open')}
              amoutClick={() => console.log('amount')}
            />
          ))}
        </View>
      </Sample>
      <Sample name="Rank">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          {[0, 1, 2, 3, 9, 98, 99].map(index => (
            <Rank key={index} index={index} />
          ))}
        </View>
      </Sample>
    </>
  );
}
