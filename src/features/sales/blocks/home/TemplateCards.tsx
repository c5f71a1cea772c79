import type { ComponentType } from 'react';
import type { PageParams } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import type { CardJump } from './runJump';

/** A card of a home page, made by the service. */
export interface TemplateCard<Data = unknown> extends CardJump {
  /** The name under which it came, when the service names its cards. */
  cardId?: string;
  /** Says how it is drawn. */
  template?: string;
  title?: string;
  /** An explanation of what it shows. */
  subtitle?: string;
  img?: string;
  data?: Data;
  is_editable_0_1?: Flag;
  /** The address of an icon. */
  outOfStock?: string;
}

/** What does the jump of a card, or of something on it; `params` are for the page that opens. */
export type PressCard = (pressed: CardJump, params?: PageParams) => void;

export interface CardProps<Data = unknown> {
  card: TemplateCard<Data>;
  /** Its place among the cards of its list. */
  index: number;
  onPress: PressCard;
}

/** What draws the cards, by template. */
export type CardRenderers = Record<string, ComponentType<CardProps<never>>>;

/** The cards of an answer that names them. */
export const namedCards = (answer: object = {}): TemplateCard[] =>
  Object.entries(answer)
    .filter(([, card]) => typeof card === 'object' && card !== null && !Array.isArray(card))
    .map(([cardId, card]) => ({ ...card, cardId }));

interface TemplateCardsProps {
  cards: readonly TemplateCard[];
  renderers: CardRenderers;
  onPress: PressCard;
}

/** Cards of the service, one below the other. Those that nothing draws are left out. */
export const TemplateCards = ({ cards, renderers, onPress }: TemplateCardsProps) =>
  cards.map((card, index) => {
    const Card = renderers[card.template ?? ''];
    return (
      Card && (
        <Card key={card.cardId ?? index} card={card as TemplateCard<never>} index={index} onPress={onPress} />
      )
    );
  });
