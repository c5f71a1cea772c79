import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { same } from '#/platform/functions';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { MultiSelectModal } from '#/ui/sales/multiSelect/MultiSelectModal';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { teamOperations } from './operations';
import { ChosenButton, ChosenText, FigureTabs, OrganisationPath } from './shared/HeadParts';
import type { TeamList } from './TeamList';

const { getNounDescription } = callsOf(teamOperations);
const clicks = salesClickIds.Team;

/** What a press on a tab reports, by its key. */
const tabClicks: Record<string, number | undefined> = {
  10: clicks.navigationManagement,
  11: clicks.navigationMerchant,
  12: clicks.navigationSaler,
  13: clicks.navigationPerformance,
  14: clicks.navigationGoods,
  15: clicks.navigationProfit,
  19: clicks.navigationVisit,
};

interface Props {
  team: TeamList;
  onChoosePeriod: () => void;
}

/** Tells what the rows of the team page are, and offers others. */
export const TeamHead = observer(({ team, onChoosePeriod }: Props) => {
  const { choice, isOfPeople, hasTabs, path } = team;
  const { tab_arr: tabs = [], select_list: sorts = [], org_user_list: views = [] } = team.menus ?? {};
  const { clickTrace, goPage } = usePageMoves();
  const [isSorting, setSorting] = useState(false);
  const [height, setHeight] = useState(0);

  const [field, direction] = choice.sort;
  const sort = sorts.length > 0 && (
    <ChosenButton
      text={`按${sorts[field]?.name ?? ''}${sorts[field]?.menu[direction]?.name ?? ''}`}
      onPress={() => {
        clickTrace(clicks.sort);
        setSorting(true);
      }}
    />
  );
  const count = <Text style={styles.grey}>{`销售人数${team.rows.rest?.salespeople ?? '-'}`}</Text>;

  return (
    <View style={styles.head} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <OrganisationPath
        path={path}
        onChoose={organisation =>
          same(organisation.org_id, choice.organisation.org_id)
            ? team.rows.refresh()
            : team.choose({ organisation, tab: 0 })
        }
        onSearch={() => {
          clickTrace(clicks.search);
          goPage('ViewSearchType');
        }}
      />
      <View style={styles.line}>
        {hasTabs && isOfPeople && choice.period.isToday && count}
        <ChosenButton text={choice.period.dataName} onPress={onChoosePeriod} />
        {!hasTabs && sort}
        {views[choice.view] && (
          <PopoverMenu
            dataList={views}
            placement="bottomRight"
            onSelect={chosen => team.chooseView(views.findIndex(({ value }) => value === chosen))}
          >
            <View style={styles.view} onTouchStart={() => clickTrace(clicks.org)}>
              <ChosenText>{views[choice.view].title}</ChosenText>
            </View>
          </PopoverMenu>
        )}
      </View>
      {hasTabs && (
        <>
          <FigureTabs
            names={tabs.map(({ name }) => name)}
            active={choice.tab}
            fitting={isOfPeople ? 5 : 6}
            onChoose={tab => {
              const id = tabClicks[tabs[tab].key];
              if (id) clickTrace(id);
              team.choose({ tab, sort: [0, 0] });
            }}
          />
          <View style={styles.line}>
            <Notes />
            {sort}
          </View>
        </>
      )}
      {team.menus && !hasTabs && isOfPeople && <View style={styles.line}>{count}</View>}
      {sorts.length > 0 && (
        <MultiSelectModal
          showModal={isSorting}
          top={height - topHeight}
          selectList={sorts}
          activeSelect={choice.sort}
          onSelect={(...chosen) => {
            setSorting(false);
            team.choose({ sort: chosen });
          }}
          onClose={() => setSorting(false)}
        />
      )}
    </View>
  );
});

/** Explains the figures. */
function Notes() {
  const { title, desc = [] } = useAnswer(getNounDescription).value ?? {};
  const { clickTrace } = usePageMoves();
  const explain = () => {
    if (title && desc.length > 0) {
      const msg = desc.map(line => `${line}\n`).join('');
      nativeBridge.alert({ title, msg, buttons: [{ name: '知道了', key: 'confirm' }] });
    }
    clickTrace(clicks.diff);
  };
  if (!title) return <View />;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.notes} onPress={explain}>
      <Text style={styles.grey}>{title}</Text>
      <StaticIcon icon="icon/team_header_tip" size={12} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  head: { paddingTop: topHeight, backgroundColor: colors.slate },
  line: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  grey: { fontSize: 13, color: '#C4C3CB' },
  notes: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  view: { height: 40, justifyContent: 'center' },
});
