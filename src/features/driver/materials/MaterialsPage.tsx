import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import type { ServerActionFields, ServerButton } from '#/shell/driver/widgets/serverRecords';
import { CStyleSheet } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { operations } from './operations';
import type { MaterialSection } from './records';
import { Section } from './Section';

const { getMaterialManager } = callsOf(operations);

/** Links are split at "&" and "=" without being decoded, so the name goes in as it is. */
const withTitle = (link = '', titleName = '') =>
  `${link}${link.includes('?') ? '&' : '?'}titleName=${titleName}`;

/** The materials that the driver has taken and not returned yet. */
export default class MaterialsPage extends PageBase {
  private readonly list = new PagedList<MaterialSection, undefined, ServerButton[]>({
    end: 'first answer',
    load: async () => {
      const { infoList, handleButtons } = (await getMaterialManager()) ?? {};
      const buttons = handleButtons?.data?.map(button => ({ ...button, name: button.buttonName })) ?? [];
      return { rows: infoList, rest: buttons };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private open({ actionType, actionContent }: ServerActionFields, { header }: MaterialSection) {
    this.serverJumpTo({ actionType, actionContent: withTitle(actionContent, header?.name) });
  }

  override render() {
    return (
      <DriverPage title="物资管理">
        <DriverList
          list={this.list}
          renderItem={({ item: section }) => (
            <Section header={section.header}>
              {section.data?.map((row, place) => (
                <Cell
                  // biome-ignore lint/suspicious/noArrayIndexKey: titles may be equal
                  key={place}
                  title={row.title}
                  titleWidthType="auto"
                  value={row.value}
                  rightIcon={row.actionType === 'page' ? 'icon_right_outlined' : undefined}
                  styles={styles}
                  onPress={() => this.open(row, section)}
                />
              ))}
            </Section>
          )}
        />
        <BottomButtons buttons={{ data: this.list.rest }} onPress={this.serverJumpTo} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({ titleText: { lineHeight: 20 } });
