/*
 * Loads the groups of figures for one card, lets the user rearrange them and saves the names of
 * the first group. The groups live in the page's state: loading fills them, each change replaces
 * them, and saving reads them from there. The card's id serves both as the request's parameter and
 * as the key of what is saved.
 */
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { FigureChoice, type FigureGroup } from '../../blocks/figureChoice/FigureChoice';
import { FigureChoicePage } from '../../blocks/figureChoice/FigureChoicePage';
import { homeCardOperations } from './shared/operations';

const { getCardDiyQuota, saveCardDiyQuota } = callsOf(homeCardOperations);

interface Params {
  cardId: Id;
  cardName: string;
}

interface State {
  groups: readonly FigureGroup[];
  isChanged: boolean;
}

/** Lets a salesperson choose what a card of his home page shows. */
export default class CardEditorPage extends PageBase<Params, State> {
  override state: State = { groups: [], isChanged: false };

  /**
   * Made a text once, so that loading and saving use the same form whether the id came as a number
   * or as a text.
   */
  private readonly cardId = String(this.getParam('cardId'));

  override componentDidMount() {
    this.checkParams(['cardId', 'cardName']);
  }

  private readonly load = async () => {
    const answer = await getCardDiyQuota({ card: this.cardId });
    // The answer is an object whose values are partly groups and partly plain values; only the
    // objects count. Their order in the answer decides which group comes first, and save relies on
    // that.
    const lists = Object.values(answer).filter(list => typeof list === 'object');
    this.setState({
      groups: lists.map(({ name, desc, quota_list = [] }) => ({ name, desc, figures: quota_list })),
    });
  };

  private readonly save = submitOnce(async () => {
    // The first group holds the chosen figures. Before anything has loaded there is none, and
    // nothing is sent.
    const [chosen] = this.state.groups;
    if (!chosen) return;
    const names = chosen.figures.map(figure => figure.quota_itme_en_name);
    // For card "7" with figures a and b this sends { quota_data: { "7": ["a", "b"] } }. If the
    // request fails, the lines below do not run: no message of success, and the page stays open
    // with the changes.
    await saveCardDiyQuota({ quota_data: { [this.cardId]: names } });
    nativeBridge.showToast('保存成功');
    this.finishPage();
  });

  override render() {
    const { groups, isChanged } = this.state;
    return (
      <FigureChoicePage title={this.getParam('cardName')} isChanged={isChanged} onFinish={this.save}>
        <AnswerView isLasting load={this.load}>
          {() => (
            <FigureChoice
              groups={groups}
              onChange={changed => this.setState({ groups: changed, isChanged: true })}
            />
          )}
        </AnswerView>
      </FigureChoicePage>
    );
  }
}
