import type { ReactElement } from 'react';
import { mountPopup, useOpenUntilClosed } from './mountPopup';

interface OpenedPopup<Answer> {
  visible: boolean;
  onClose: () => void;
  /** The closing animation has ended. */
  onClosed: () => void;
  /** Closes the popup too. */
  answer: (answer: Answer) => void;
}

interface Props<Answer> {
  render: (popup: OpenedPopup<Answer>) => ReactElement;
  onClosed: () => void;
}

function OpenPopup<Answer>({ render, onClosed }: Props<Answer>) {
  const { visible, close } = useOpenUntilClosed();
  return render({
    visible,
    onClose: () => close(),
    onClosed,
    answer: answer => close(undefined, answer),
  });
}

/** Opens a popup from code, for as long as there is anything to see of it. Gives its answer, if it was closed with one. */
export const openPopup = <Answer,>(render: Props<Answer>['render']) =>
  mountPopup<Answer>(onAnimationEnd => <OpenPopup render={render} onClosed={() => onAnimationEnd(false)} />);
