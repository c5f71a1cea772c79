/*
 * Draws one story: its picture, the heading, the lines and the arrows to the next page. Each line
 * is a row of a bar and a text, and the text is put together from the line's parts. `isShown` is
 * passed down to the figures, which are the only parts that depend on it.
 */
import { Fragment } from 'react';
import type { Figure } from '#/platform/numbers';
import { CountUp } from '#/ui/common/display/CountUp';
import { CStyleSheet, FittingText, Text, View } from '#/ui/common/primitives';
import { NextArrows, REACH } from '#/ui/common/story/NextArrows';
import { PICTURE_HEIGHT, PicturePage, picture } from './PicturePage';
import type { Line, Part, Story } from './stories';

interface Props {
  story: Story;
  /** Figures begin to count when the driver gets to the page. */
  isShown: boolean;
  onNext: () => void;
}

export function StoryPage({ story, isShown, onNext }: Props) {
  return (
    <PicturePage image={story.image}>
      <View style={styles.text}>
        <FittingText style={styles.heading}>{story.heading}</FittingText>
        {story.lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines of a page never move
          <StoryLine key={index} line={line} isShown={isShown} />
        ))}
      </View>
      <NextArrows arrow={picture('next_arrow')} style={styles.arrows} onPress={onNext} />
    </PicturePage>
  );
}

/**
 * The bar takes its 3 + 6 of width even when it has no colour, so the texts of marked and unmarked
 * lines begin at the same edge.
 */
function StoryLine({ line, isShown }: { line: Line; isShown: boolean }) {
  const { parts, marked, above = 4, lineHeight = 28 } = line;
  // Centres the bar on the first row of the text, even if the text wraps: 6 for the usual height
  // of 28, 2 for a height of 20.
  const markTop = (lineHeight - MARK_HEIGHT) / 2;
  return (
    <View style={[styles.line, { marginTop: above }]}>
      <View style={[styles.mark, { marginTop: markTop }, marked && styles.shownMark]} />
      <Text style={[styles.content, { lineHeight }]}>
        {parts.map((part, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: nor do the parts of a line
          <Fragment key={index}>{drawn(part, isShown)}</Fragment>
        ))}
      </Text>
    </View>
  );
}

/**
 * Strings must be sorted out first, since `in` throws on them. What has no `name` is a count.
 */
function drawn(part: Part, isShown: boolean) {
  if (typeof part === 'string') return part;
  if ('name' in part) {
    return <Text style={styles.name}>{part.name}</Text>;
  }
  return <CountedFigure amount={part.count} isShown={isShown} />;
}

/** Texts inside a text have no margins: thin spaces stand in for them. */
function CountedFigure({ amount, isShown }: { amount: Figure; isShown: boolean }) {
  return (
    <Text style={styles.figure}>
      {'\u2009'}
      <CountUp
        key={String(isShown)}
        autoAnimating={isShown}
        finalValue={Number(amount) || 0}
        toFixed={String(amount).includes('.') ? 2 : 0}
        duration={2000}
        style={styles.figure}
      />
      {'\u2009'}
    </Text>
  );
}

const MARK_HEIGHT = 16;

/**
 * `REACH` is taken off as the arrows' own touch area adds it below them.
 */
const styles = CStyleSheet.create({
  arrows: { position: 'absolute', bottom: 0.12 * PICTURE_HEIGHT - REACH },
  // The heading stands below the music button.
  text: { padding: 45, paddingTop: 62 },
  heading: { marginBottom: 14, fontSize: 21, fontWeight: 'bold', color: '$text_color' },
  line: { flexDirection: 'row' },
  mark: { width: 3, height: MARK_HEIGHT, marginRight: 6, borderRadius: 1.5 },
  shownMark: { backgroundColor: '$primary_color' },
  content: { flex: 1, fontSize: '$font_size_md', color: '$text_color' },
  name: { fontSize: '$font_size_md', fontWeight: 'bold', color: '$primary_color' },
  figure: { fontSize: '$font_size_xl', fontWeight: 'bold', color: '$primary_color' },
});
