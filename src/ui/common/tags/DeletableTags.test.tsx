/*
 * Runs a deletable row whose owner keeps the list in state, so a deletion really redraws it.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { DeletableTagRow } from './DeletableTags';

const choose = vi.fn();

function Tags() {
  const [tags, setTags] = useState(['水果', '蔬菜', '水果'].map(label => ({ label })));
  return <DeletableTagRow data={tags} onPressItem={choose} onPressDelete={({ items }) => setTags(items)} />;
}

test('the close mark of a tag takes that tag alone away, without choosing it', async () => {
  const view = await screen(<Tags />);
  await view.getByRole('button').first().click();
  // One of the two equal labels must remain: removal goes by place, not by text.
  await expect.element(view.getByText('水果')).toBeVisible();
  expect(choose).not.toHaveBeenCalled();
  await view.getByText('蔬菜').click();
  // This tag stood at 1 and moved to 0 with the deletion.
  expect(choose).toHaveBeenCalledWith({ label: '蔬菜' }, 0);
});
