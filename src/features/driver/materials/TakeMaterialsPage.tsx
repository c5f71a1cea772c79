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

/** Finds materials by their code, to take some. */
export default class TakeMaterialsPage extends PageBase<object, { searchKey: string }> {
  override state = { searchKey: '' };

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

  /** Looks for the same again, unless that would lose the quantities, or for what has been typed since. */
  private readonly pull = () => {
    const searchKey = this.state.searchKey.trim();
    if (searchKey && searchKey === this.list.choice) this.list.pull();
    else this.search(searchKey);
  };

  private readonly take = () => {
    const taken = this.list.rows.filter(({ value = 0 }) => value > 0);
    showChosen(
      '领用',
      taken.map(({ title, value }) => `${title ?? ''} × ${value}`),
    );
  };

  override render() {
    return (
      <SearchPage
        text={this.state.searchKey}
        onChange={searchKey => this.setState({ searchKey })}
        onSearch={this.search}
        safe
      >
        <DriverList
          list={this.list}
          onRefresh={this.pull}
          renderItem={({ item }) => (
            <Cell
              size="lg"
              title={[item.key, item.title].filter(Boolean).join('-')}
              titleWidthType="auto"
              valueSlot={
                <Stepper
                  value={item.value}
                  styles={stepper}
                  onChange={value => this.list.edit(item, { ...item, value })}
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
