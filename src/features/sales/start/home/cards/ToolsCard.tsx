import { type HomeTool, HomeTools } from '#/features/sales/blocks/home/HomeTools';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { HomeCard, hasJump } from './HomeCard';

/** Shortcuts, and the way to all of them. */
export function ToolsCard({ card, onPress }: CardProps<HomeTool[]>) {
  const { clickTrace } = usePageMoves();
  const { cardId, img, data = [] } = card;
  const all = { name: '全部', img, jump_type: 'Page', jump_content: 'V-IRE/NewTools' };
  return (
    <HomeCard card={card} onPress={onPress} links={null} showLine>
      <HomeTools
        tools={hasJump(card) ? [...data, all] : data}
        onPress={(tool, index) => {
          const { toolItem } = salesClickIds.HomePageNew;
          if (cardId === 'index_tools')
            clickTrace(toolItem, { button_name: tool.name, button_num: index }, true);
          onPress(tool);
        }}
      />
    </HomeCard>
  );
}
