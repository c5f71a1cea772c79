import { createRef } from 'react';
import type { SectionList as SectionListElement } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import { endAboveEdge, NavgationBarHeight, StatusBarHeight } from '#/ui/common/layout/measures';
import { sectionLayout } from '#/ui/common/list/sectionLayout';
import { CStyleSheet, SectionList, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { type CityEntry, type CitySection, citySections } from './cities';
import type { City, Region } from './operations';
import { TouchIndexBar } from './TouchIndexBar';

const ROW = 45;
const HEADER = 28;

interface Params extends Answers<City> {
  params1?: Region[];
}

/** All cities by their first letters, for another page to choose one. */
export default class ChooseCityPage extends PageBase<Params> {
  private readonly sections = citySections(this.getParam('params1') || []);
  /** Every row and header has its height, so that the list can go to any letter at once. */
  private readonly layout = sectionLayout(this.sections, { header: HEADER, row: () => ROW });
  private readonly list = createRef<SectionListElement<CityEntry, CitySection>>();

  override render() {
    return (
      <DriverPage title="城市选择">
        <SectionList
          ref={this.list}
          sections={this.sections}
          contentContainerStyle={endAboveEdge}
          keyExtractor={({ cityObj }) => String(cityObj.value)}
          getItemLayout={(_, index) => this.layout.parts[index]}
          renderSectionHeader={({ section }) => <Text style={styles.header}>{section.indexBarTitle}</Text>}
          renderItem={({ item }) => (
            <TouchableOpacity style={styles.row} onPress={() => this.handBack(item.cityObj)}>
              <Text style={styles.name}>{item.cityObj.label}</Text>
            </TouchableOpacity>
          )}
        />
        <View style={styles.index} pointerEvents="box-none">
          <TouchIndexBar
            indexArray={this.sections.map(({ indexBarTitle }) => indexBarTitle)}
            onIndexSelected={sectionIndex =>
              this.list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false })
            }
          />
        </View>
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  header: { height: HEADER, lineHeight: HEADER, paddingHorizontal: 16, backgroundColor: colors.silver },
  row: {
    height: ROW,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: colors.silver,
    backgroundColor: '$container_bg_color',
  },
  name: { fontSize: 17, color: '$text_color' },
  index: {
    position: 'absolute',
    top: NavgationBarHeight + StatusBarHeight,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
  },
});
