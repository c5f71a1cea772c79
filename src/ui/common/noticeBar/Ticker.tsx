import { useEffect, useRef, useState } from 'react';
import { Text, type TextProps } from 'react-native';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import { useThemeNew } from '../../base/theme/hooks';

const WAIT = 3000;

interface TickerProps {
  texts: string[];
  /** How each text is drawn. */
  text: TextProps;
  width: number;
  scrollable?: boolean;
}

/** Lines that roll upwards one after the other, without end. */
export function Ticker({ texts, text, width, scrollable }: TickerProps) {
  const theme = useThemeNew();
  const pager = useRef<PagerHandle>(null);
  // A new record for each report: the wait begins anew also on the same page.
  const [rest, setRest] = useState({ page: 0 });
  const several = texts.length > 1;
  const rolls = width > 0 && (scrollable ?? several);

  useEffect(() => {
    if (!rolls) return;
    const timer = setTimeout(() => pager.current?.setPage(rest.page + 1), WAIT);
    return () => clearTimeout(timer);
  }, [rolls, rest]);

  return (
    <Pager
      ref={pager}
      vertical
      infinity
      width={width}
      height={theme.font_size_sm_line_height + 2 * theme.notice_bar_vertical_padding}
      onPageSelected={page => several && setRest({ page })}
    >
      {texts.map((line, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
        <Text key={page} {...text}>
          {line}
        </Text>
      ))}
    </Pager>
  );
}
