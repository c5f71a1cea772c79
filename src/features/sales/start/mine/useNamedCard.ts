import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { on } from '#/platform/events';

interface Place {
  y: number;
  /** The card that it lies in. */
  parent?: string;
}

/**
 * Brings the card into view that a link to the page has named, and keeps it there while the cards around it load, until
 * the user scrolls himself.
 */
export function useNamedCard(name: string | undefined, topSpace: number) {
  const page = useRef<ScrollView>(null);
  const wanted = useRef(name);
  const places = useRef<Record<string, Place | undefined>>({}).current;

  const topOf = (card?: string): number => {
    const place = card && places[card];
    return place ? place.y + topOf(place.parent) : 0;
  };
  const show = () => {
    if (wanted.current) page.current?.scrollTo({ y: Math.max(0, topOf(wanted.current) - topSpace) });
  };
  const latest = useRef(show);
  latest.current = show;

  useEffect(
    () =>
      on('PersonCenterScrollYOffSet', ({ cardName }) => {
        if (!cardName) return;
        wanted.current = cardName;
        latest.current();
      }),
    [],
  );

  return {
    /** For the page that scrolls. */
    scrolled: {
      ref: page,
      onContentSizeChange: show,
      onScrollBeginDrag: () => {
        wanted.current = undefined;
      },
    },
    /** For each card: tells where it lies. */
    placeOf:
      (card: string, parent?: string) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        places[card] = { y: layout.y, parent };
        show();
      },
  };
}
