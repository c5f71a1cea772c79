/*
 * Shows the integrity pledge and, while it is unread, a button that accepts it after a countdown.
 * The pledge comes from the route's parameter when the login has already fetched it, and from the
 * service otherwise. An Answer holds it and its failure state, and the render derives from both
 * whether the user may go back. Accepting tells the service first and then closes the page or
 * moves on to the positions.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { isAtWork } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { RichText } from '#/ui/sales/RichText';
import { DarkPage } from '../../blocks/DarkPage';
import { signInOperations } from './operations';
import { PledgeButton } from './PledgeButton';
import { isRead, type Pledge } from './records';

const { getClauseInfo, doReadClause } = callsOf(signInOperations);

/**
 * In the order of display. The fields are keys of Pledge, kept literal by "as const", so that
 * pledge[field] is typed.
 */
const signature = [
  { label: '承诺人：', field: 'name' },
  { label: '邮箱：', field: 'email' },
  { label: '承诺时间：', field: 'promise_time' },
] as const;

interface Params {
  promise?: Pledge;
  positionId?: Id;
}

/** The integrity pledge. Who accepts it while he signs in goes on to choose his position. */
export default class PledgePage extends PageBase<Params> {
  private readonly pledge = new Answer(
    async () => this.params?.promise ?? (await getClauseInfo({}, { showLoading: false })),
    true,
  );

  override componentDidMount() {
    nativeBridge.supportPan(false);
    // Starts the function given to Answer above; with a pledge in the parameters it sends no
    // request.
    this.pledge.refresh();
  }

  private readonly accept = submitOnce(async () => {
    // Awaited before leaving: if the service refuses, the page stays and the pledge counts as
    // unread.
    await doReadClause({ clause_id: this.pledge.value?.id, positionId: this.params?.positionId });
    // Somebody already at work returns to where he was. During a login he goes to the choice of a
    // position, even if he has only one.
    if (isAtWork()) this.finishPage();
    else this.finishPage('ChooseOrg');
  });

  override render() {
    const { value: known, hasFailed } = this.pledge;
    // Who has yet to accept it stays; what can't be read can't be accepted.
    const isDue = known ? !isRead(known) : !hasFailed;
    // While loading, nothing is known and nothing has failed, so isDue is true and no way back is
    // offered. A failure or a pledge with is_read 1 makes it false, and the user can leave.
    return (
      <DarkPage isWhole title="诚信承诺书" onBack={isDue ? false : undefined}>
        <AnswerView answer={this.pledge}>
          {pledge => (
            <ScrollView contentContainerStyle={styles.content}>
              <Text style={styles.title}>{pledge.clause_title}</Text>
              <RichText html={pledge.content} style={styles.text} styles={marks} />
              {signature.map(
                ({ label, field }) =>
                  !isEmpty(pledge[field]) && (
                    <Text key={field} style={styles.text}>
                      {label + pledge[field]}
                    </Text>
                  ),
              )}
              {!isRead(pledge) && <PledgeButton time={pledge.count_down} onSubmit={this.accept} />}
            </ScrollView>
          )}
        </AnswerView>
      </DarkPage>
    );
  }
}

const bold = { fontWeight: 'bold' } as const;
/**
 * Styles by HTML tag for RichText. Headings become bold but get no size of their own here.
 */
const marks = { b: bold, strong: bold, h1: bold, h2: bold, h3: bold, h4: bold };

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 34 },
  title: {
    marginVertical: 16,
    fontSize: 18,
    lineHeight: 26,
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.white,
  },
  text: { marginBottom: 8, fontSize: 16, lineHeight: 26, textAlign: 'left', color: colors.white },
});
