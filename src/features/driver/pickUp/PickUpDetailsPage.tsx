import { PageBase } from '#/app/driver/PageBase';
import { reportFault } from '#/app/shell/reportFault';
import { NavigationBar, PageView } from '#/common-components/layout';
import { CStyleSheet, ScrollView, View } from '#/common-components/primitives';
import { replaceAt } from '#/platform/functions';
import { inject } from '#/platform/stores';
import { DExplain, type ExplainEntry } from './DExplain';
import { DGridOi } from './DGridOi';
import type { PickUpActions } from './feature';
import { receiveLine } from './quantity';
import type { PickUpOiData } from './records';

interface State {
  explain: ExplainEntry[];
  oiList: PickUpOiData[];
}

interface Answer {
  details?: Partial<State>;
}

/** What stands behind one pick-up: its numbers, whom to call, its goods. */
class PickUpDetailsPage extends PageBase<PickUpActions, State> {
  override state: State = { explain: [], oiList: [] };

  override componentDidMount() {
    this.load().catch(reportFault);
  }

  private async load() {
    const { details } = await this.props.pickUpAction.getPickUpDetailsPromise<Answer>(this.params);
    const { explain = [], oiList = [] } = details ?? {};
    this.setState({ explain, oiList: oiList.map(line => receiveLine(line)) });
  }

  override render() {
    const { explain, oiList } = this.state;
    return (
      <PageView>
        <NavigationBar title="详情" type="primary" showBottomBorder={false} onPressLeft={this.goBack} />
        <ScrollView>
          {explain.length > 0 && <DExplain data={explain} onPress={this.serverJumpTo} />}
          {oiList.map((line, index) => (
            <View key={line.id ?? index} style={styles.line}>
              <DGridOi
                data={line}
                onChangeText={changed => this.setState({ oiList: replaceAt(oiList, index, changed) })}
              />
            </View>
          ))}
        </ScrollView>
      </PageView>
    );
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpDetailsPage);

const styles = CStyleSheet.create({
  line: { marginTop: 12, padding: 12, backgroundColor: '$container_bg_color' },
});
