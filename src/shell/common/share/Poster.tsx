import { useLayoutEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { AwaitedPictures } from '#/ui/common/primitives/FastImage';
import { awaited, type ViewRef } from './shareImg';

/** A view to share: `shareImg` waits for the pictures in it. */
export function Poster({ ref, ...view }: ViewProps & { ref: ViewRef }) {
  const [pictures] = useState(() => new Set<string>());
  useLayoutEffect(() => void awaited.set(ref, pictures), [ref, pictures]);
  return (
    <AwaitedPictures value={pictures}>
      {/* Android would leave out a view that only holds others. */}
      <View {...view} ref={ref} collapsable={false} />
    </AwaitedPictures>
  );
}
