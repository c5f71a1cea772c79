import type { ReactNode } from 'react';
import { imgUrl } from '#/platform/images';
import {
  FastImage,
  type FastImageProps,
  type StyleProp,
  View,
  type ViewStyle,
} from '../../common/primitives';
import { ofRole } from './ofRole';

/** The levels that have a badge of their own. */
export const SEQUENCES = [
  ...['P1-1', 'P1-2', 'P1-3', 'P2-0', 'P2-1', 'P2-2', 'P2-3', 'P3-1', 'P3-2', 'P3-3', 'P4-1', 'P4-2', 'P4-3'],
  ...['P5', 'M0-1', 'M0-2', 'M0-3', 'M1-1', 'M1-2', 'M1-3', 'M1-4', 'M2-1', 'M2-2'],
];

function badgeOf(level = 'P1', kind = '') {
  const known = SEQUENCES.includes(level) ? level : ofRole('M0-1', 'P1');
  return { uri: imgUrl(`level/${kind}${known.startsWith('P1') ? 'P1' : known}`) };
}

interface SequenceProps {
  level?: string;
  style?: StyleProp<ViewStyle>;
  /** Drawn over the badge. */
  children?: ReactNode;
}

/** The badge of a level. */
export const Sequence = ({ level, style, children }: SequenceProps) => (
  <View style={style}>
    <FastImage source={badgeOf(level)} style={{ width: '100%', aspectRatio: 39 / 16 }}>
      {children}
    </FastImage>
  </View>
);

/** The badge of a level as a flat strip. */
export const MineSequence = ({ level, style, children }: SequenceProps) => (
  <View style={style}>
    <FastImage source={badgeOf(level, 'mine_')} style={{ width: '100%', aspectRatio: 343 / 48 }}>
      {children}
    </FastImage>
  </View>
);

interface LogoSequenceProps extends Omit<FastImageProps, 'source'> {
  level?: string;
  type?: 'mini' | 'congratulate';
}

/** The emblem of a level. */
export const LogoSequence = ({ level, type = 'mini', ...image }: LogoSequenceProps) => (
  <FastImage {...image} source={badgeOf(level, `${type}_`)} />
);
