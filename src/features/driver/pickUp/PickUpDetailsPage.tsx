import { NavigationBar, PageView } from '#/common-components/layout';
import { CStyleSheet, View } from '#/common-components/primitives';
import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { PagedListView } from '#/shell/common/PagedListView';
import { PageBase } from '#/shell/driver/PageBase';
import { EmptyComponents } from '#/shell/driver/widgets/EmptyComponents';
import { DExplain, type ExplainEntry } from './DExplain';
import { DGridOi } from './DGridOi';
import type { PickUpActions } from './feature';
import { receiveLine } from './quantity';
import type { PickUpOiData } from './records';

interface State {
  explain: ExplainEntry[];
}

interface Answer {
  details?: Partial<State> & { oiList?: PickUpOiData[] };
}

/** What stands behind one pick-up: its numbers, whom to call, its goods. */
class PickUpDetailsPage extends PageBase<PickUpActions, State> {
  override state: State = { explain: [] };

  private readonly list = new PagedList<PickUpOiData>({
    end: 'first answer',
    load: async () => {
      const { details = {} } = await this.props.pickUpAction.getPickUpDetailsPromise<Answer>(this.params);
      const { explain = [], oiList = [] } = details;
      return { rows: oiList.map(line => receiveLine(line)), apply: () => this.setState({ explain }) };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { explain } = this.state;
    const hasFacts = explain.length > 0;
    return (
      <PageView>
        <NavigationBar title="详情" type="primary" showBottomBorder={false} onPressLeft={this.goBack} />
        <PagedListView
          list={this.list}
          ListHeaderComponent={hasFacts ? <DExplain data={explain} onPress={this.serverJumpTo} /> : null}
          ItemSeparatorComponent={null}
          emptyText={hasFacts ? null : <EmptyComponents />}
          renderItem={({ item: line }) => (
            <View style={styles.line}>
              <DGridOi data={line} onChangeText={changed => this.list.replace(line, changed)} />
            </View>
          )}
        />
      </PageView>
    );
  }
}

export default inject<PickUpActions>('pickUpAction')(PickUpDetailsPage);

const styles = CStyleSheet.create({
  line: { marginTop: 12, padding: 12, backgroundColor: '$container_bg_color' },
});
