import { ServerCard, type ServerCardData, type ServerCardProps } from './ServerCard';
import { SupplierHeader, type SupplierHeaderRecord } from './SupplierHeader';

export interface SupplierCardRecord extends ServerCardData {
  header?: SupplierHeaderRecord;
}

interface SupplierCardProps extends Omit<ServerCardProps, 'header'> {
  data: SupplierCardRecord;
}

/** One supplier, container or task of a list. */
export function SupplierCard({ data, ...card }: SupplierCardProps) {
  return <ServerCard {...card} data={data} header={data.header && <SupplierHeader data={data.header} />} />;
}
