import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { ButtonRow } from '#/shell/driver/widgets/ButtonRow';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, TouchableOpacity } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { operations } from './operations';
import type { DueItem, DueSection } from './records';
import { Section } from './Section';
import { showChosen } from './showChosen';

const { getShouldReturnDetail } = callsOf(operations);

const SELECTED = '1';

interface Params {
  materialCode?: Id;
  limitDate?: string;
  titleName?: string;
}

/** The pieces of one material that are due back. */
export default class DueMaterialsPage extends PageBase<Params> {
  private readonly list = new PagedList<DueSection>({
    end: 'first answer',
    load: async () => {
      const [materialCode, limitDate] = this.getParam(['materialCode', 'limitDate']);
      const request = { materialCode, limitDate };
      return (await getShouldReturnDetail(request))?.infoList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private toggle(section: DueSection, pressed: DueItem) {
    const status = pressed.status === '0' ? SELECTED : '0';
    const data = section.data?.map(item => (item === pressed ? { ...item, status } : item));
    this.list.edit(section, { ...section, data });
  }

  private readonly renderSection = (section: DueSection) => {
    const { header, data = [], opInfo } = section;
    const selected = data.filter(({ status }) => status === SELECTED);
    return (
      <Section header={header}>
        {data.map((item, place) => (
          <Cell
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may be equal
            key={place}
            title={item.title}
            titleWidthType="auto"
            subTitle={item.subTitle}
            styles={{ titleText: { lineHeight: 20 } }}
            valueSlot={
              isEmpty(item.status) ? undefined : (
                <TouchableOpacity
                  accessibilityRole="checkbox"
                  accessibilityLabel={item.title}
                  aria-checked={item.status === SELECTED}
                  hitSlop={12}
                  style={styles.mark}
                  onPress={() => this.toggle(section, item)}
                >
                  <CommonIcon
                    name={item.status === SELECTED ? 'ic_radio' : 'ic_radio_unchecked'}
                    size={20}
                    color="$primary_color"
                  />
                </TouchableOpacity>
              )
            }
          />
        ))}
        <ButtonRow
          buttons={opInfo?.data?.map(button => ({ ...button, name: button.buttonName }))}
          style={styles.buttons}
          onPress={({ name }) =>
            showChosen(
              name,
              selected.map(({ title = '' }) => title),
            )
          }
        />
      </Section>
    );
  };

  override render() {
    return (
      <DriverPage title={this.getParam('titleName') ?? ''}>
        <DriverList
          list={this.list}
          // Whoever pulls it down gives up his marks.
          onRefresh={this.list.refresh}
          renderItem={({ item }) => this.renderSection(item)}
        />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  mark: { alignSelf: 'flex-end' },
  // The first button is the rightmost one.
  buttons: {
    flexDirection: 'row-reverse',
    justifyContent: 'flex-start',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
});
