import { useEffect, useState } from 'react';
import { GreenButton } from './GreenButton';

interface Props {
  /** The seconds until it can be pressed. */
  time?: number;
  onSubmit: () => void;
}

/** Gives the user time to read what he accepts. */
export function PledgeButton({ time, onSubmit }: Props) {
  const [left, setLeft] = useState(time || 100);
  const isOpen = left < 0;
  useEffect(() => {
    if (isOpen) return undefined;
    const timer = setInterval(() => setLeft(seconds => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isOpen]);
  return <GreenButton label={isOpen ? '我承诺' : `我承诺 (${left})`} disabled={!isOpen} onPress={onSubmit} />;
}
