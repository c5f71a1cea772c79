/*
 * Puts the carousel on a real screen and judges it by the pages it reports. `show` builds it with
 * an `onChange` that pushes into the shared `changes`, which is emptied before each test. Moves
 * take time, so the tests poll that list until it holds the expected pages.
 */
import { createRef, useEffect, useReducer } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Carousel, type CarouselHandle, type CarouselProps } from './Carousel';
import { CarouselItem } from './CarouselItem';

let changes: number[];
beforeEach(() => {
  changes = [];
});
const carousel = createRef<CarouselHandle>();

/**
 * The null child gets no page, so A, B and C are pages 0, 1 and 2. Props given here come last and
 * replace the defaults above them.
 */
const show = (props: CarouselProps) =>
  screen(
    <Carousel
      ref={carousel}
      onChange={page => changes.push(page)}
      renderIndicators={page => <Text testID="indicator">{page}</Text>}
      {...props}
    >
      {['A', null, 'B', 'C'].map(
        name => name && <CarouselItem key={name}>{<Text>{name}</Text>}</CarouselItem>,
      )}
    </Carousel>,
  );

// From page 2 the carousel asks for page 3 with `loop` and for page 0 without it; both must be
// reported as 0.
test.each([
  { loop: true, selectedIndex: 2 },
  { loop: false, selectedIndex: 2 },
])('moves on by itself from the last page to the first, %o', async props => {
  const view = await show({ ...props, autoplayTimeout: 200 });
  await expect.poll(() => changes.slice(0, 2)).toEqual([0, 1]);
  const indicated = () => view.getByTestId('indicator').element().textContent;
  await expect.poll(() => indicated() === String(changes.at(-1))).toBe(true);
});

function RestlessPage() {
  const [, redraw] = useReducer((times: number) => times + 1, 0);
  useEffect(() => {
    // A redraw every 100 ms is quicker than the 300 ms wait, so a timer begun anew by each render
    // would never fire.
    const timer = setInterval(redraw, 100);
    return () => clearInterval(timer);
  }, []);
  return (
    <Carousel autoplayTimeout={300} onChange={page => changes.push(page)}>
      <CarouselItem>{<Text>A</Text>}</CarouselItem>
      <CarouselItem>{<Text>B</Text>}</CarouselItem>
    </Carousel>
  );
}

test('moves on also while its page is drawn anew again and again', async () => {
  await screen(<RestlessPage />);
  await expect.poll(() => changes[0]).toBe(1);
});

test('is moved by its owner and by swipes, and not beyond its ends', async () => {
  const view = await show({ autoPlay: false });
  await expect.element(view.getByText('A')).toBeVisible();
  // From page 0, `prev` asks for -1 and `change(3)` for a page after the last, 2. Neither may be
  // reported, so `next` gives the only entry, 1.
  carousel.current?.prev();
  carousel.current?.change(3);
  carousel.current?.next();
  await expect.poll(() => changes).toEqual([1]);
  await drag(view.getByText('B'), { x: -250 });
  await expect.poll(() => changes).toEqual([1, 2]);
  expect(view.getByText('C').element().getBoundingClientRect().x).toBeGreaterThan(0);
});
