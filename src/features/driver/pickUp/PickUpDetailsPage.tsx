import { PageBase } from '#/app/driver/PageBase';
import { NavigationBar, PageView } from '#/common-components/layout';
import { CStyleSheet, ScrollView, View } from '#/common-components/primitives';
import { replaceAt } from '#/platform/functions';
import { inject } from '#/platform/stores';
import { DExplain, type ExplainEntry } from './DExplain';
import { DGridOi } from './DGridOi';
import type { PickUpActions } from './feature';
import { cleanLine } from './quantity';
import type { PickUpOiData } from './records';

interface State {
  explain: ExplainEntry[];
  oiList: PickUpOiData[];
}

/** What stands behind one pick-up: its numbers, whom to call, its goods. */
class PickUpDetailsPage extends PageBase<PickUpActions, State> {
  override state: State = { explain: [], oiList: [] };

  override async componentDidMount() {
    try {
      const { details } = await this.props.pickUpAction.getPickUpDetailsPromise({ ...this.params });
      this.setState({ explain: details?.explain ?? [], oiList: (details?.oiList ?? []).map(cleanLine) });
    } catch {
      // The request layer has shown the message.
    }
  }

  override render() {
    const { explain, oiList } = this.state;
    return (
      <PageView>
        <NavigationBar title="详情" type="primary" showBottomBorder={false} onPressLeft={this.goBack} />
        <ScrollView>
          {explain.length > 0 && (
            <DExplain
              data={explain}
              onPress={({ actionType, actionContent }) =>
                this.serverJumpTo({ action_type: actionType, action_content: actionContent })
              }
            />
          )}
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
