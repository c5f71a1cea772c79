import { useEffect, useRef } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { CountUpNumber } from '#/features/sales/blocks/CountUpNumber';
import type { CountUpHandle } from '#/ui/common/display/CountUp';

/** Plain text, text that stands out, or a figure that counts up. */
export type Part = string | { mark: string; style?: TextStyle } | { count: number; decimals?: number };

export const mark = (text: string | number = '') => ({ mark: String(text) });

interface Props {
  parts: Part[];
  /** Its figures begin to count when the user gets to their page. */
  isShown?: boolean;
  style?: StyleProp<TextStyle>;
  markStyle: TextStyle;
}

export const StoryLine = ({ parts, isShown = true, style, markStyle }: Props) => (
  <Text style={style}>
    {parts.map((part, index) => {
      if (typeof part === 'string') return part;
      // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a line never move
      if ('count' in part) return <Figure key={index} {...part} isShown={isShown} style={markStyle} />;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: see above
        <Text key={index} style={part.style ?? markStyle}>
          {part.mark}
        </Text>
      );
    })}
  </Text>
);

interface FigureProps {
  count: number;
  decimals?: number;
  isShown: boolean;
  style: TextStyle;
}

function Figure({ count, decimals, isShown, style }: FigureProps) {
  const figure = useRef<CountUpHandle>(null);
  useEffect(() => {
    if (isShown) figure.current?.startAnimation();
  }, [isShown]);
  return <CountUpNumber ref={figure} finalValue={count} toFixed={decimals} style={style} />;
}
