import { type ReactNode, useState } from 'react';
import { TouchableOpacity } from 'react-native';
import { submitOnce } from '#/shell/common/submitOnce';
import { takePhoto } from '#/shell/sales/photos/takePhoto';

interface Props {
  /** Gets the place of the photo on the phone: the page decides when to store it. */
  onChoose: (path: string) => void;
  children: ReactNode;
}

/** An area that takes a photo when it is pressed. */
export function PhotoSourcePicker({ onChoose, children }: Props) {
  const [take] = useState(() =>
    submitOnce(async (choose: Props['onChoose']) => {
      const path = await takePhoto({
        imageParams: { compressImageQuality: 0.2, compressImageMaxHeight: 960 },
      });
      if (path) choose(path);
    }),
  );
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="拍照" onPress={() => take(onChoose)}>
      {children}
    </TouchableOpacity>
  );
}
