/*
 * Presses the headers of a collapse in turn and checks each report and the bodies left on screen,
 * with and without `accordion`.
 */
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Collapse } from './Collapse';

const body = 'body 0';

// The `null` between the panels counts as place 1, so the second panel is 2. In the last row both
// start open: the first press on 2 leaves [0], the next opens 2 and closes 0.
test.each([
  { accordion: false, activeKeys: [], reports: [[0], [0, 2], [2]], press: [0, 2, 0] },
  { accordion: true, activeKeys: [], reports: [[0], [2], []], press: [0, 2, 2] },
  { accordion: true, activeKeys: [0, 2], reports: [[0], [2]], press: [2, 2] },
])('tells which panels are open and draws only their bodies, %o', async ({ reports, press, ...props }) => {
  const changed = vi.fn();
  const view = await screen(
    <Collapse {...props} onChange={changed}>
      <Collapse.Panel header="panel 0">{body}</Collapse.Panel>
      {null}
      <Collapse.Panel header="panel 2">
        <Text>body 2</Text>
      </Collapse.Panel>
    </Collapse>,
  );
  for (const place of press) await view.getByText(`panel ${place}`).click();
  expect(changed.mock.calls.map(([open]) => open)).toEqual(reports);
  const shown = view
    .getByText(/^body/)
    .elements()
    .map(({ textContent }) => textContent);
  expect(shown).toEqual(reports.at(-1)?.map(place => `body ${place}`));
});
