import { StyleSheet, Text, View } from 'react-native';
import { ChosenButton, ChosenText, OrganisationPath } from '#/features/sales/teams/team/shared/HeadParts';
import { LightStatusBar } from '#/platform/ui/LightStatusBar';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';
import { commonStyles } from '#/ui/sales/commonStyles';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { MultiSelectModal } from '#/ui/sales/multiSelect/MultiSelectModal';
import { MemberCard } from './MemberCard';
import { listsSalespeople, memberList } from './memberList';
import type { Member } from './records';
import { salespersonParams } from './salespersonParams';

/** Below the status bar stand the path and the menus. */
const HEAD_HEIGHT = 84;
const clicks = salesClickIds.CTeam;

interface State {
  isSorting: boolean;
}

/** The tab of a community manager's salespeople, or of the organisations below his. */
export default class TeamPage extends PageBase<object, State> {
  override state: State = { isSorting: false };

  private readonly team = memberList(sessionInfo.app.org_id ?? '');

  override componentDidMount() {
    nativeBridge.checkAppUpdate();
    this.team.rows.refresh();
  }

  private readonly choose = (change: object) => this.team.rows.show({ ...this.team.rows.choice, ...change });

  private renderHead() {
    const { menus, rows } = this.team;
    const { days = [], sorts = [], views = [] } = menus.value ?? {};
    const { day, sort, view = 0 } = rows.choice;
    const [field, direction] = sort;
    const titled = (entries: typeof days) => entries.map(({ name: title }, value) => ({ title, value }));
    const menu = (entries: typeof days, chosen: number, onSelect: (place: number) => void) => (
      <PopoverMenu dataList={titled(entries)} placement="bottom" onSelect={onSelect}>
        <View style={styles.menu}>
          <ChosenText>{entries[chosen]?.name}</ChosenText>
        </View>
      </PopoverMenu>
    );
    return (
      <View style={styles.head}>
        <LightStatusBar />
        <OrganisationPath
          path={rows.lastRest?.path ?? []}
          onChoose={({ org_id }) => this.choose({ org_id })}
          onSearch={() => this.goPage('ViewManagerSearch')}
        />
        <View style={styles.line}>
          {menus.isKnown && (
            <>
              {menu(days, day, place => {
                this.clickTrace(clicks.date);
                this.choose({ day: place });
              })}
              <ChosenButton
                text={`按${sorts[field]?.name ?? ''}${sorts[field]?.menu[direction]?.name ?? ''}`}
                onPress={() => this.setState({ isSorting: true })}
              />
              {menu(views, view, place => {
                if (listsSalespeople(views, place)) this.clickTrace(clicks.salespeople);
                this.choose({ view: place });
              })}
            </>
          )}
        </View>
        {sorts.length > 0 && (
          <MultiSelectModal
            showModal={this.state.isSorting}
            top={HEAD_HEIGHT}
            selectList={sorts}
            activeSelect={sort}
            onSelect={(...chosen) => {
              this.clickTrace(clicks.sort);
              this.setState({ isSorting: false });
              this.choose({ sort: chosen });
            }}
            onClose={() => this.setState({ isSorting: false })}
          />
        )}
      </View>
    );
  }

  private readonly open = (member: Member, isSalesperson: boolean) => {
    if (isSalesperson) this.goPage('CSaleDetail', salespersonParams(member));
    else this.choose({ org_id: member.org_id });
  };

  override render() {
    const { menus, rows } = this.team;
    const isOfPeople = listsSalespeople(menus.value?.views, rows.choice.view);
    const salespeople = rows.rest?.salespeople ?? 0;
    return (
      <View style={commonStyles.page}>
        {this.renderHead()}
        {salespeople > 0 && <Text style={styles.count}>{`销售人数${salespeople}`}</Text>}
        <SalesList
          list={rows}
          ItemSeparatorComponent={null}
          renderItem={({ item, index }) => (
            <MemberCard
              member={item}
              index={index}
              isSalesperson={isOfPeople}
              onPress={() => this.open(item, isOfPeople)}
            />
          )}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { paddingTop: topHeight, backgroundColor: colors.slate },
  line: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
  },
  menu: { height: 40, justifyContent: 'center' },
  count: { paddingVertical: 8, paddingHorizontal: 16, fontSize: 12, color: colors.grey },
});
