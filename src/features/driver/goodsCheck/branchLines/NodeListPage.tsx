/*
 * Lists the nodes of a branch line and sends the driver's arrival at or departure from each. A
 * button press goes from the card to `onButtonPress`, which either signs through the service or
 * follows the button's jump. A successful sign updates the one node if the answer holds it, and
 * otherwise loads the list again.
 */
import { PressWeight } from '#/platform/takingPresses';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { offerAdditionalTask } from '#/shell/driver/additionalTask/offerAdditionalTask';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { devicePosition } from '#/shell/driver/position';
import type { ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet } from '#/ui/common/primitives';
import { DestinationCard } from './DestinationCard';
import { branchCheckOperations } from './operations';
import type { Destination } from './records';

const { branchSignIn, branchSignOut, getBranchMultiNodeList } = callsOf(branchCheckOperations);

/** The nodes of a branch line, where the driver signs in and out. */
export default class NodeListPage extends PageBase {
  private readonly list = new PagedList<Destination, undefined, string>({
    end: 'first answer',
    // Takes no page argument: one answer is the whole list. The line's title travels along as
    // `rest` and becomes the page title.
    load: async () => {
      const answer = await getBranchMultiNodeList(this.params);
      return { rows: answer?.taskList, rest: answer?.titleName };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly sign = submitOnce(
    async ({ actionType, actionContent }: ServerButton, node: Destination) => {
      // Whatever is not an arrival is sent as a departure, so only those two actions may reach
      // this method; `onButtonPress` sees to that.
      const send = actionType === 'arrive' ? branchSignIn : branchSignOut;
      // Built outside the `try`, because the same request is needed again after a refusal. Later
      // spreads win: the button's content over the page parameters, the position over both.
      const request = { ...this.params, ...actionContent, ...(await devicePosition()) };
      try {
        const answer = await send(request);
        if (answer?.task) this.list.replace(node, answer.task);
        else this.list.reload();
      } catch (refusal) {
        // The refused request goes along, so that the additional task concerns the same node.
        offerAdditionalTask(refusal, request);
      }
    },
  );

  private readonly onButtonPress = (button: ServerButton, node: Destination) => {
    if (button.actionType === 'arrive' || button.actionType === 'leave') this.sign(button, node);
    else this.serverJumpTo(button);
  };

  override render() {
    return (
      <DriverPage title={this.list.rest}>
        <PressWeight value="final">
          <DriverList
            list={this.list}
            styles={{ itemSeparator: { height: 12 } }}
            contentContainerStyle={styles.cards}
            renderItem={({ item }) => (
              <DestinationCard data={item} onButtonPress={button => this.onButtonPress(button, item)} />
            )}
          />
        </PressWeight>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ cards: { paddingTop: 12 } });
