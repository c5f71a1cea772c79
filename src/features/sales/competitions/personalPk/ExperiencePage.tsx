import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { PageHeader } from '#/ui/sales/titleBars/PageHeader';
import { personalPkOperations } from './operations';
import { PkPage, pkListStyles } from './PkPage';
import type { Experience } from './records';

const { getUserExpList } = callsOf(personalPkOperations);

/** The experience that the salesperson has won and lost in battles. */
export default class ExperiencePage extends PageBase {
  private readonly list = new PagedList<Experience>({
    end: 'first answer',
    load: () => getUserExpList(),
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <PkPage bar={<PageHeader title="查看明细" style={white} />}>
        <SalesList
          list={this.list}
          emptyText="暂无记录"
          styles={pkListStyles}
          ItemSeparatorComponent={null}
          renderItem={({ item: { name, c_t, exp } }) => {
            const isWon = Number(exp) > 0;
            return (
              <RecordRow
                name={name}
                note={c_t}
                amount={isWon ? `+${exp}` : exp}
                amountColor={isWon ? colors.red : undefined}
                under="经验值"
              />
            );
          }}
        />
      </PkPage>
    );
  }
}

const white = { backgroundColor: colors.white };
