import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { DExplain } from './DExplain';
import { DGridOi } from './DGridOi';
import { operations } from './operations';
import { receiveLine } from './quantity';
import type { ExplainEntry, PickUpOiData } from './records';

const { getPickUpDetails } = callsOf(operations);

/** What stands behind one pick-up: its numbers, whom to call, its goods. */
export default class PickUpDetailsPage extends PageBase {
  private readonly list = new PagedList<PickUpOiData, undefined, ExplainEntry[]>({
    end: 'first answer',
    load: async () => {
      const answer = await getPickUpDetails(this.params);
      const { explain, oiList = [] } = answer?.details ?? {};
      return { rows: oiList.map(line => receiveLine(line)), rest: explain };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { rest: explain = [] } = this.list;
    const hasFacts = explain.length > 0;
    return (
      <DriverPage title="详情">
        <DriverList
          list={this.list}
          ListHeaderComponent={
            <View style={styles.facts}>
              {hasFacts && <DExplain data={explain} onPress={this.serverJumpTo} />}
            </View>
          }
          ItemSeparatorComponent={null}
          {...(hasFacts && { emptyText: null })}
          renderItem={({ item: line }) => (
            <View style={styles.line}>
              <DGridOi data={line} onChangeText={changed => this.list.edit(line, changed)} />
            </View>
          )}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  facts: { marginBottom: 12 },
  line: { padding: 12, backgroundColor: '$container_bg_color' },
});
