/*
 * Shows the cards, headings, message rows and buttons of team leagues and personal challenges. A
 * few base records for a person, a team and a rival are defined once, and the samples spread them
 * and add the status fields that tell one state of a card from another. All countdowns and
 * invitations share one end time, set relative to the moment the module loads. Nothing here keeps
 * state, and presses are only logged, so a status changes by editing the data and not by using the
 * cards.
 */
import dayjs from 'dayjs';
import { PKMsgReceive, PKMsgSend } from '#/features/sales/competitions/challenges/messageRows';
import { ShareBar } from '#/features/sales/competitions/league/sceneRecords/ShareBar';
import { InviteCardPK, StartCardPK } from '#/features/sales/competitions/league/shared/challengeCards';
import { DetailCard } from '#/features/sales/competitions/league/shared/DetailCard';
import { Entry } from '#/features/sales/competitions/league/shared/Entry';
import { EntryCard } from '#/features/sales/competitions/league/shared/EntryCard';
import {
  GroupCard,
  InviteCard,
  MemberCard,
  StartCard,
} from '#/features/sales/competitions/league/shared/invitationCards';
import { Tag, won } from '#/features/sales/competitions/league/shared/ResultTag';
import { TeamFormButton } from '#/features/sales/competitions/league/shared/TeamFormButton';
import { HeaderView, SectionHeader, TipView } from '#/features/sales/competitions/league/shared/teamHeadings';
import { EndTimeCountdown } from '#/features/sales/competitions/personalPk/shared/EndTimeCountdown';
import { CoinItem } from '#/features/sales/competitions/seasonLeague/CoinItem';
import { View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Sample } from './Sample';

/**
 * A Unix time in seconds, five hours (18,000 seconds) after the module was loaded. It is computed
 * once, so the remaining time shrinks while the gallery stays open and lies in the past after five
 * hours; a reload starts it again.
 */
const end_time_stamp = dayjs().add(5, 'hour').unix();
/**
 * Serves as team member, invited person and candidate alike. The samples add the field that sets
 * the role, such as is_self or invited_status, to a copy, so this record itself stays neutral.
 */
const person = { pk_object_name: '周海燕', rank: 12, pk_combat_value: 1320 };
/**
 * A partly filled team: 3 of 5 places are taken and 4950 of 9000 points reached, which is 55
 * percent, so counts and progress show neither an empty nor a full state.
 */
const team = {
  team_name: '朝阳先锋队',
  team_user_num: 3,
  team_user_max: 5,
  pk_team_value: 4950,
  pk_team_value_max: 9000,
};
/**
 * Already contains the end time, so the challenge cards that spread it need to add just their
 * games_status.
 */
const rival = { object_name: '海淀一组', is_team_pk: 3, rank: 2, win_num: 5, end_time_stamp };

/**
 * A copy with the name of the leading organisation added. The message rows use it, while the
 * challenge cards get rival without that field.
 */
const led = { ...rival, leader_org_name: '海淀大区' };

/**
 * A grey backing that reaches 12 further out on both sides, so that cards with a light background
 * stand out from the page.
 */
const Ground = ({ children }: { children: React.ReactNode }) => (
  <View style={{ marginHorizontal: -12, paddingBottom: 12, backgroundColor: '#F5F5F5' }}>{children}</View>
);

/** Teams, invitations and challenges of a league. */
export default function BlocksLeague() {
  // Fields written after a spread win over those in the base record, so a status has to follow it.
  // Repeated cards differ on purpose: InviteCard gets a team with isPK off and then a person, the
  // challenge cards get different games_status values, and PKMsgReceive appears with and without
  // an endTime. Where console.log itself is the handler, it prints whatever arguments the card
  // passes, which shows what a real handler would receive. The share of ShareBar is a fraction, so
  // 0.45 means 45 percent. Only the second CoinItem has isOwn and the list of season figures.
  return (
    <>
      <Sample name="EntryCard">
        <EntryCard
          icon="icon/tobe_caption"
          title="我要当队长"
          subTitle="打造自己的优秀团队 (剩余3个名额)"
          reward={{ reward_label: '奖励%s元', reward_value: 500 }}
          onPress={() => console.log('captain')}
        />
      </Sample>
      <Sample name="TipView, HeaderView, SectionHeader">
        <TipView value="最多只能加入一个团队，请认真选择哦~" />
        <HeaderView data={team} />
        <SectionHeader title="队员消息" action="查看全部" onPress={() => console.log('all')} />
        <SectionHeader title="推荐列表" onRefresh={() => console.log('others')} />
      </Sample>
      <Sample name="DetailCard">
        <Ground>
          <DetailCard
            isCaptain
            data={{ ...team, team_users: [{ ...person, is_self: 1 }, person] }}
            onPress={() => console.log('invite')}
          />
        </Ground>
      </Sample>
      <Sample name="GroupCard, InviteCard, StartCard, MemberCard">
        <Ground>
          <GroupCard data={team} onPress={() => console.log('join')} />
          <InviteCard
            isPK={false}
            data={{ ...team, invited_status: 0, end_time_stamp }}
            onPress={console.log}
          />
          <InviteCard data={{ ...person, invited_status: 2, end_time_stamp }} onPress={console.log} />
          <StartCard data={{ ...person, invited_status: 1 }} />
          <MemberCard data={{ ...person, is_potential: 1 }} onPress={() => console.log('invite')} />
        </Ground>
      </Sample>
      <Sample name="InviteCardPK, StartCardPK">
        <Ground>
          <InviteCardPK data={{ ...rival, games_status: 1 }} onPress={console.log} />
          <InviteCardPK data={{ ...rival, games_status: 5 }} onPress={console.log} />
          <StartCardPK data={{ ...rival, games_status: 1 }} buttonTitle="撤销" onClicked={console.log} />
          <StartCardPK data={{ ...rival, games_status: 2 }} buttonTitle="撤销" onClicked={console.log} />
        </Ground>
      </Sample>
      <Sample name="PKMsgSend, PKMsgReceive">
        <Ground>
          <PKMsgSend rival={led} onWithdraw={() => console.log('withdraw')} />
          <PKMsgSend rival={led} status={2} onWithdraw={() => console.log('withdraw')} />
          <PKMsgReceive rival={led} status={1} endTime={end_time_stamp} onReply={console.log} />
          <PKMsgReceive rival={led} status={1} onReply={console.log} />
        </Ground>
      </Sample>
      <Sample name="Entry, ShareBar">
        <View style={{ gap: 12, padding: 16, backgroundColor: '#1D2866' }}>
          <Entry
            icon="icon/pk_rank"
            title="我的战绩"
            desc="两胜一负"
            onPress={() => console.log('records')}
          />
          <ShareBar showPercent title="海淀一组" share={0.45} color={colors.red} />
        </View>
      </Sample>
      <Sample name="CoinItem">
        <Ground>
          <CoinItem row={{ num: 1, sale_name: '周海燕', role: '销售', org_name: '望京组', coin: 240 }} />
          <CoinItem
            isOwn
            row={{
              num: 4,
              sale_name: '赵敏',
              role: '销售',
              org_name: '望京组',
              coin: 180,
              season_process_quota_value: [
                { desc: '新开商户', value: 3 },
                { desc: '客单价', value: 326.5 },
              ],
            }}
          />
        </Ground>
      </Sample>
      <Sample name="EndTimeCountdown">
        <EndTimeCountdown endTime={end_time_stamp} />
        <EndTimeCountdown endTime={end_time_stamp} showEnd={false} show0Day={false} />
      </Sample>
      <Sample name="TeamFormButton, Tag">
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            gap: 24,
            padding: 16,
            backgroundColor: '#1D2866',
          }}
        >
          <TeamFormButton status={1} score={120} onPress={() => console.log('form')} />
          <TeamFormButton status={2} onPress={() => console.log('form')} />
          <TeamFormButton status={3} onPress={() => console.log('form')} />
          <Tag {...won} />
        </View>
      </Sample>
    </>
  );
}
