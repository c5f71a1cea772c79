import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { reportFault } from '#/shell/common/reportFault';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { FigureChoice, type FigureGroup } from '../blocks/figureChoice/FigureChoice';
import { LoadFailure } from '../blocks/LoadFailure';
import { homeCardOperations } from './shared/operations';

const { getCardDiyQuota, saveCardDiyQuota } = callsOf(homeCardOperations);

interface State {
  groups: readonly FigureGroup[];
  hasFailed?: boolean;
}

/** Lets a salesperson choose what a card of his home page shows. */
export default class FigureEditorPage extends PageBase<object, State> {
  override state: State = { groups: [] };

  private readonly cardId = String(this.getParam('cardId'));

  override componentDidMount() {
    // Else the gesture that drags a figure to the right would close the page.
    this.whenShown(() => nativeBridge.supportPan(false));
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
    this.goBack();
  });

  override render() {
    const { groups, hasFailed } = this.state;
    return (
      <SalesPage
        title={this.getParam('cardName')}
        style={styles.header}
        onPressLeft={() => this.goBack()}
        right={
          <TouchableOpacity accessibilityRole="button" onPress={this.save}>
            <Text style={styles.finish}>完成</Text>
          </TouchableOpacity>
        }
      >
        <ScrollView>
          {hasFailed && <LoadFailure onRetry={this.load} />}
          <FigureChoice groups={groups} onChange={changed => this.setState({ groups: changed })} />
        </ScrollView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  header: { backgroundColor: '#FFFFFF' },
  finish: { fontSize: 16, color: '#3072F6' },
});
