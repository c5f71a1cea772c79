import type { ComponentType } from 'react';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { type CauseQuery, growthOperations } from '../operations';
import type { FieldRecords, NamedFields } from '../records';
import { type CauseProps, Complaint, StaffChange } from './cards';

const { listPromoteDetail, listDimissionDetail, listComplaintDetail } = callsOf(growthOperations);

interface Kind {
  title: string;
  emptyText: string;
  load: (query: CauseQuery) => Promise<FieldRecords>;
  /** The parameter that says which records are meant; the service knows it by the same name. */
  type: string;
  Card: ComponentType<CauseProps>;
}

const kinds: Record<string, Kind> = {
  ViewSubordinatePromoteDetailed: {
    title: '下属销售晋降级详情',
    emptyText: '暂无晋降级记录',
    load: listPromoteDetail,
    type: 'promote_type',
    Card: StaffChange,
  },
  ViewSubordinateDimissionDetailed: {
    title: '下属销售离职详情',
    emptyText: '暂无人事变动记录',
    load: listDimissionDetail,
    type: 'change_type',
    Card: StaffChange,
  },
  ViewComplaintDetailed: {
    title: '客服投诉详情',
    emptyText: '暂无客服投诉记录',
    load: listComplaintDetail,
    type: 'enum_key',
    Card: Complaint,
  },
};

interface Params {
  month?: string;
  /** Which entries, by the name that the kind has for them. */
  [type: string]: string | undefined;
  title?: string;
}

/** What other people have done that has brought the user points or cost him some. Its route says what it was. */
export default class CausesPage extends PageBase<Params> {
  private readonly kind = kinds[this.props.navigation.state.routeName];
  private readonly records = new PagedList<NamedFields, undefined, Record<string, string>>({
    from: 'last row',
    end: 'empty page',
    load: async ({ held, pageSize }) => {
      const { month = '0', [this.kind.type]: type = '0' } = this.params ?? {};
      const { list, cols } = await this.kind.load({
        month,
        [this.kind.type]: type,
        // The service counts the records that it has sent, also those of a short page.
        offset: held,
        limit: pageSize,
      });
      return { rows: list, rest: cols };
    },
  });

  override componentDidMount() {
    this.records.refresh();
  }

  override render() {
    const { title, emptyText, Card } = this.kind;
    const { rest: cols = {} } = this.records;
    return (
      <SalesPage title={this.params?.title || title}>
        <SalesList
          list={this.records}
          emptyText={emptyText}
          renderItem={({ item }) => <Card record={item} cols={cols} />}
        />
      </SalesPage>
    );
  }
}
