import { StyleSheet, View } from 'react-native';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { FlexWrapQuotas } from '#/ui/sales/figureGrids/FlexWrapQuotas';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { Indicators } from './indicators';

interface Params {
  indicators?: Indicators;
}

/** Which figures a target is set for. The page that opens this one reads the choice from what it has handed over. */
export default class IndicatorPage extends PageBase<Params> {
  /** Pages that Android has ended come back with plain records. */
  private readonly indicators =
    this.params?.indicators instanceof Indicators ? this.params.indicators : new Indicators();

  override render() {
    const { indicators } = this;
    return (
      <SalesPage title="选择指标" right="完成" onPressRight={this.goBack}>
        <PageScroll>
          {indicators.groups.length === 0 && <EmptyPlaceholder />}
          {indicators.groups.map(({ class_name, type_list = [] }, group) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a group is its place
            <View key={group} style={styles.group}>
              <FlexWrapQuotas
                title={class_name}
                data={type_list}
                titleKey="target_name"
                icon={group === 0 ? 'icon/custom_del' : 'icon/custom_add'}
                onEdit={indicator => indicators.move(indicator, group)}
              />
            </View>
          ))}
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  group: { marginTop: 8 },
});
