import { Tools } from '#/ui/sales/cards/Tools';
import type { CardJump } from './runJump';

export interface HomeTool extends CardJump {
  name?: string;
  /** The address of a picture. */
  img?: string;
  /** How much waits there. */
  value?: number | string;
}

interface Props {
  tools: readonly HomeTool[];
  onPress: (tool: HomeTool, index: number) => void;
}

/** Shortcuts as the service tells them, four in a row. */
export const HomeTools = ({ tools, onPress }: Props) => (
  <Tools
    columns={4}
    verticalSpace={0}
    horizontalSpace={0}
    data={tools.map(tool => ({ image: tool.img, text: tool.name, ...tool }))}
    styles={toolStyles}
    onPress={(_, index) => onPress(tools[index], index)}
  />
);

const toolStyles = {
  wrap: { height: 87, justifyContent: 'center' },
  image: { width: 36, height: 36 },
} as const;
