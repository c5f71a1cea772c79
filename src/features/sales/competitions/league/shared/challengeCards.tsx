/*
 * Draws a challenge as a card, in one form for who got it and one for who sent it. Both show the
 * rival in the same way, and both swap buttons for a status text once the challenge no longer
 * waits. What is pressed comes back as an action through a single callback.
 */
import { CardButton, CardFrame, type Reply, ReplyButtons } from './CardFrame';
import { GroupInfo } from './PartyInfo';
import type { Challenge } from './records';
import { PKStatus } from './Status';

/** Only a challenge that waits can be answered or withdrawn. */
export const isPending = ({ games_status }: Challenge) => Number(games_status) === 1;

/**
 * BaseInfo reads the name from pk_object_name, so object_name is put there, and the original stays
 * only if object_name is null or undefined. The other fields pass through for the figures.
 */
const Rival = ({ data, tag }: { data: Challenge; tag?: string }) => (
  <GroupInfo
    data={{ ...data, pk_object_name: data.object_name ?? data.pk_object_name }}
    icon={data.img}
    tag={tag}
  />
);

/**
 * The countdown is there only while an answer is possible. A pending challenge without an end time
 * passes 0, since undefined would hide the countdown.
 */
interface InviteProps {
  data: Challenge;
  /**
   * Gets the chosen reply from the buttons, or "card" when the card around them is pressed.
   */
  onPress: (action: Reply | 'card') => void;
}

/** A challenge that the user has got. */
export const InviteCardPK = ({ data, onPress }: InviteProps) => (
  <CardFrame
    endTime={isPending(data) ? (data.end_time_stamp ?? 0) : undefined}
    right={
      isPending(data) ? (
        <ReplyButtons onReply={onPress} />
      ) : (
        <PKStatus isSend={false} status={data.games_status} />
      )
    }
    onPress={() => onPress('card')}
  >
    <Rival data={data} />
  </CardFrame>
);

interface StartProps {
  data: Challenge;
  /** On the button that withdraws it. */
  buttonTitle: string;
  tag?: string;
  onClicked: (action: 'cancel' | 'card') => void;
}

/** A challenge that the user has sent. */
export function StartCardPK({ data, buttonTitle, tag, onClicked }: StartProps) {
  // Built once and placed in one of two spots: at the right when the challenge is settled in some
  // way, or in the footer while the button needs the right side.
  const status = <PKStatus status={data.games_status} />;
  const button = <CardButton isQuiet text={buttonTitle} onPress={() => onClicked('cancel')} />;
  return (
    <CardFrame
      right={isPending(data) ? button : status}
      footer={isPending(data) && status}
      onPress={() => onClicked('card')}
    >
      <Rival data={data} tag={tag} />
    </CardFrame>
  );
}
