import type { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { Subject } from '../FiguresPage';

export interface SectionProps {
  subject: Subject;
  report: (click: keyof typeof salesClickIds.ViewCompass) => void;
}

export const chartWidth = deviceWidth - 12;
