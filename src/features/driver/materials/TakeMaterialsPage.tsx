import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { callsOf } from '#/shell/driver/feature';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { PageBase } from '#/shell/driver/PageBase';
import { SearchPage } from '#/shell/driver/SearchPage';
import { Button } from '#/ui/common/Button';
import { CStyleSheet } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { Stepper } from '#/ui/common/Stepper';
import { operations } from './operations';
import type { TakeRow } from './records';
import { showChosen } from './showChosen';

const { getMaterialTake } = callsOf(operations);

interface State {
  searchKey: string;
  /** What the driver has given a quantity, by its code: he looks for one material after the other. */
  chosen: Readonly<Record<string, TakeRow>>;
}

/** Finds materials by their code, to take some. */
export default class TakeMaterialsPage extends PageBase<object, State> {
  override state: State = { searchKey: '', chosen: {} };

  private readonly list = new PagedList<TakeRow, string>({
    end: 'first answer',
    load: async (_, searchKey) => (await getMaterialTake({ searchKey }))?.infoList,
  });

  override componentDidMount() {
    this.list.fill([], '');
  }

  private readonly search = (searchKey: string) => {
    if (searchKey) this.list.show(searchKey);
    else nativeBridge.showToast('请输入编码查询');
  };

  private choose(row: TakeRow) {
    this.setState(({ chosen }) => ({ chosen: { ...chosen, [row.key]: row } }));
  }

  private readonly take = () => {
    const found = Object.fromEntries(this.list.rows.map(row => [row.key, row]));
    const taken = Object.values({ ...found, ...this.state.chosen }).filter(({ value = 0 }) => value > 0);
    showChosen(
      '领用',
      taken.map(({ title, value }) => `${title ?? ''} × ${value}`),
    );
  };

  override render() {
    const { searchKey, chosen } = this.state;
    return (
      <SearchPage
        text={searchKey}
        onChange={searchKey => this.setState({ searchKey })}
        onSearch={this.search}
        safe
      >
        <DriverList
          list={this.list}
          extraData={chosen}
          onRefresh={() => this.search(searchKey.trim())}
          renderItem={({ item }) => (
            <Cell
              size="lg"
              title={[item.key, item.title].filter(Boolean).join('-')}
              titleWidthType="auto"
              valueSlot={
                <Stepper
                  value={(chosen[item.key] ?? item).value}
                  styles={stepper}
                  onChange={value => this.choose({ ...item, value })}
                />
              }
            />
          )}
        />
        <Button style={styles.button} onPress={this.take}>
          领用
        </Button>
      </SearchPage>
    );
  }
}

const stepper = CStyleSheet.create({
  wrapper: { alignSelf: 'flex-end' },
  minusWrapper: { width: 32, height: 32 },
  plusWrapper: { width: 32, height: 32 },
  inputWrapper: { width: 54, height: 32 },
});

const styles = CStyleSheet.create({
  button: { height: 44, marginHorizontal: 12, marginVertical: 8 },
});
