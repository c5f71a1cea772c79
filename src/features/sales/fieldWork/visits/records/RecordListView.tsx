import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import type { PagedList } from '#/shell/common/PagedList';
import { SalesList } from '#/shell/sales/SalesList';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { VisitRecordItem } from '../shared/cards/VisitRecordItem';
import type { PhoneVisitRecord, VisitRecord } from '../shared/records';

interface Props<Row> {
  title: string;
  list: PagedList<Row>;
  emptyText: string;
  /** The visits are calls, which have no pictures. */
  isTelVisit?: boolean;
  onOpen: (visit: Row) => void;
  /** Stands below the list. */
  children?: ReactNode;
}

/** The visits of one kind to a merchant. */
export const RecordListView = <Row extends VisitRecord & PhoneVisitRecord>(props: Props<Row>) => (
  <DarkPage title={props.title}>
    <SalesList
      list={props.list}
      emptyText={<EmptyPlaceholder tip={props.emptyText} centerY />}
      ItemSeparatorComponent={null}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <VisitRecordItem
          info={item}
          isTelVisit={props.isTelVisit}
          showPic={!props.isTelVisit}
          onPress={() => props.onOpen(item)}
        />
      )}
    />
    {props.children}
  </DarkPage>
);

const styles = StyleSheet.create({ list: { flexGrow: 1 } });
