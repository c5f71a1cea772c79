import type { Id } from '#/platform/navigation';
import { reportFault } from '#/shell/common/reportFault';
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
  hasFailed?: boolean;
}

/** Lets a salesperson choose what a card of his home page shows. */
export default class FigureEditorPage extends PageBase<Params, State> {
  override state: State = { groups: [] };

  private readonly cardId = String(this.getParam('cardId'));

  override componentDidMount() {
    this.checkParams(['cardId', 'cardName'], this.load);
  }

  private readonly load = async () => {
    this.setState({ hasFailed: false });
    try {
      const answer = await getCardDiyQuota({ card: this.cardId });
      const lists = Object.values(answer).filter(list => typeof list === 'object');
      this.setState({
        groups: lists.map(({ name, desc, quota_list = [] }) => ({ name, desc, figures: quota_list })),
      });
    } catch (failure) {
      reportFault(failure);
      this.setState({ hasFailed: true });
    }
  };

  private readonly save = submitOnce(async () => {
    const [chosen] = this.state.groups;
    if (!chosen) return;
    const names = chosen.figures.map(figure => figure.quota_itme_en_name);
    await saveCardDiyQuota({ quota_data: { [this.cardId]: names } });
    nativeBridge.showToast('保存成功');
    this.finishPage();
  });

  override render() {
    const { groups, hasFailed } = this.state;
    return (
      <FigureChoicePage
        title={this.getParam('cardName')}
        onBack={this.goBack}
        onFinish={this.save}
        onRetry={hasFailed ? this.load : undefined}
      >
        <FigureChoice groups={groups} onChange={changed => this.setState({ groups: changed })} />
      </FigureChoicePage>
    );
  }
}
