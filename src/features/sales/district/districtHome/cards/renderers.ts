import type { CardRenderers } from '#/features/sales/blocks/home/TemplateCards';
import { DayCard } from './DayCard';
import { DeliveryCard } from './DeliveryCard';
import { EventSlides } from './EventSlides';
import { FiguresCard } from './FiguresCard';
import { Targets } from './Targets';

export const renderers: CardRenderers = {
  IndexTopCard: DayCard,
  CardSlide: EventSlides,
  IndexTms: DeliveryCard,
  DataDisplay: FiguresCard,
  TargetInfo: Targets,
};
