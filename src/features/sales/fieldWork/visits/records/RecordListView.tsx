import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PagedList } from '#/shell/common/PagedList';
import { SalesList } from '#/shell/sales/SalesList';
import { colors } from '#/ui/common/theme/colors';
import { commonStyles } from '#/ui/sales/commonStyles';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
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
  <View style={commonStyles.page}>
    <View style={styles.head}>
      <NavigationBar title={props.title} />
    </View>
    <SalesList
      list={props.list}
      emptyText={<EmptyPlaceholder tip={props.emptyText} centerY style={styles.empty} />}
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
  </View>
);

const styles = StyleSheet.create({
  head: { backgroundColor: colors.slate },
  empty: { minHeight: 300 },
});
