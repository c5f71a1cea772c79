import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { encode } from 'uqr';

/** One path for all dark squares: drawn apart, they would show gaps at most sizes. */
function squares(value: string) {
  const { data, size } = encode(value, { border: 0, boostEcc: true });
  const path = data.flatMap((row, y) => row.map((dark, x) => (dark ? `M${x} ${y}h1v1h-1z` : '')));
  return { size, path: path.join('') };
}

/** The code alone: scanners need some white around it. A text that is too long for one leaves the place empty. */
export function QRCode({ value, size }: { value: string; size: number }) {
  const code = useMemo(() => {
    try {
      return squares(value);
    } catch {
      return { size: 0, path: '' };
    }
  }, [value]);
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${code.size} ${code.size}`}>
      <Path d={code.path} fill="#000" />
    </Svg>
  );
}
