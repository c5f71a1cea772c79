import { CardButton, CardFrame, type Reply, ReplyButtons } from './CardFrame';
import { BaseInfo, GroupInfo } from './PartyInfo';
import type { Candidate, Invitation } from './records';
import { Status } from './Status';

/** Nothing is left to count down then. */
const EXPIRED = 3;

/** A team to join. */
export const GroupCard = ({ data, onPress }: { data: Invitation; onPress: () => void }) => (
  <CardFrame
    right={
      Number(data.has_invited) === 1 ? (
        <Status status={data.invited_status} />
      ) : (
        <CardButton text="申请加入" onPress={onPress} />
      )
    }
  >
    <GroupInfo data={data} isPK={false} />
  </CardFrame>
);

interface InviteProps {
  data: Invitation;
  iconShow?: boolean;
  /** False where a team invites, true where a salesperson wants to join one. */
  isPK?: boolean;
  onPress: (reply: Reply) => void;
}

/** An invitation, or a wish to join, that the user has got. */
export const InviteCard = ({ data, iconShow, isPK, onPress }: InviteProps) => (
  <CardFrame
    endTime={Number(data.invited_status) === EXPIRED ? undefined : (data.end_time_stamp ?? 0)}
    right={
      Number(data.invited_status) === 0 ? (
        <ReplyButtons onReply={onPress} />
      ) : (
        <Status isSend={false} status={data.invited_status} />
      )
    }
  >
    <GroupInfo data={data} iconShow={iconShow} isPK={isPK} />
  </CardFrame>
);

/** One that the user has sent. Its figures are the salesperson's own, also where teams meet. */
export const StartCard = ({ data, tag }: { data: Invitation; tag?: string }) => (
  <CardFrame right={<Status status={data.invited_status} />}>
    <BaseInfo data={{ ...data, is_team_pk: undefined }} tag={tag} />
  </CardFrame>
);

/** A salesperson whom the user's team may invite, or has invited. */
export function MemberCard({ data, onPress }: { data: Candidate; onPress: () => void }) {
  const tag = Number(data.is_potential) === 1 ? '潜力' : undefined;
  if (Number(data.has_invited)) return <StartCard data={data} tag={tag} />;
  return (
    <CardFrame right={<CardButton text="邀请" onPress={onPress} />}>
      <BaseInfo data={data} tag={tag} />
    </CardFrame>
  );
}
