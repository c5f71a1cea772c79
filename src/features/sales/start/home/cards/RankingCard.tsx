import type { CardProps, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { imgUrl } from '#/platform/images';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { GMVRankCard } from '#/ui/sales/cards/GMVRankCard';
import { cardFrame } from './HomeCard';

interface Figure {
  name?: string;
  format?: string;
  unit?: string;
}

type Ranking = Partial<Record<'paiming' | 'beforediff' | 'afterdiff', Figure>>;

/** What reports say of a salesperson's place. */
export const reportedRank = ({ jump_params, data }: TemplateCard<Ranking>) => ({
  rank_type: jump_params?.rankingId ?? -1,
  rank_area: jump_params?.groupId ?? -1,
  rank_value: data?.paiming?.format,
});

/** The salesperson's place among the others, and how far he is from the next ones. */
export function RankingCard({ card, onPress }: CardProps<Ranking>) {
  const { clickTrace } = usePageMoves();
  const { paiming, beforediff, afterdiff } = card.data ?? {};
  return (
    <GMVRankCard
      style={cardFrame}
      styles={rankStyles}
      header={{
        title: card.title,
        arrow: true,
        arrowText: '查看全部',
        onPress: () => {
          clickTrace(salesClickIds.HomePageNew.rankMore, reportedRank(card), true);
          onPress(card);
        },
      }}
      data={{
        rank: paiming?.format,
        randUnit: paiming?.unit,
        lastDesc: beforediff?.name,
        last: beforediff?.format,
        lastUnit: beforediff?.unit,
        nextDesc: afterdiff?.name,
        next: afterdiff?.format,
        nextUnit: afterdiff?.unit,
        uri: imgUrl('icon/rank_bg'),
      }}
    />
  );
}

const rankStyles = {
  image: { position: 'absolute', top: 40, right: 0, width: 230, height: 121 },
  last: { alignItems: 'center' },
} as const;
