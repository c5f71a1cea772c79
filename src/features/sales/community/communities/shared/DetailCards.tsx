/*
 * Provides two read-only cards, one for a place and one for a leader, that take plain texts
 * instead of a record.
 */
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';

interface PlaceProps {
  name?: string;
  organisation?: string;
  type?: string;
  address?: string;
}

/**
 * The facts are split into three groups because hidesEmpty applies to a whole group, and only the
 * organisation's row is to vanish when empty.
 */
export const PlaceCard = ({ name, organisation, type, address }: PlaceProps) => (
  <DetailCard title="社区信息">
    <Facts facts={[['社区名称：', name]]} />
    <Facts hidesEmpty facts={[['关联组织：', organisation]]} />
    <Facts
      facts={[
        ['区域类型：', type],
        ['自提地址：', address],
      ]}
    />
  </DetailCard>
);

interface LeaderProps {
  name?: string;
  phone?: string;
  idCard?: string;
}

export const LeaderCard = ({ name, phone, idCard }: LeaderProps) => (
  <DetailCard title="团长信息">
    <Facts
      facts={[
        ['团长姓名：', name],
        ['手机号：', phone],
        ['身份证号：', idCard],
      ]}
    />
  </DetailCard>
);
