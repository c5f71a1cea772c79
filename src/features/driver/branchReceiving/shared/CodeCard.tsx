import { Component } from 'react';
import { jumpTo } from '#/shell/driver/jumpTo';
import {
  type ScanAnswer,
  ScanResultCard,
  type ScanResultCardProps,
} from '#/shell/driver/widgets/ScanResultCard';
import { StatusBarHeight } from '#/ui/common/layout/measures';
import { CStyleSheet, View } from '#/ui/common/primitives';

interface Props {
  answer?: ScanAnswer;
  /** Runs before a press on the card opens its page. */
  onOpen?: () => void;
  buttonClick?: ScanResultCardProps['buttonClick'];
  style?: ScanResultCardProps['style'];
}

/** What became of a code. A press opens the card's page; it follows no other kind of action. */
export function CodeCard({ answer, onOpen, buttonClick, style }: Props) {
  return (
    <ScanResultCard
      cardData={answer}
      buttonClick={buttonClick}
      style={style}
      doAction={(actionType, actionContent) => {
        if (actionType.toUpperCase() !== 'PAGE') return;
        onOpen?.();
        jumpTo({ actionType, actionContent });
      }}
    />
  );
}

const SHOWN_MS = 3000;

/** Shows over a list what became of a typed code, for a moment. */
export class PassingCodeCard extends Component<Omit<Props, 'answer'>, { answer?: ScanAnswer }> {
  override state: { answer?: ScanAnswer } = {};
  private timer: ReturnType<typeof setTimeout> | undefined;

  show(answer: ScanAnswer | undefined) {
    clearTimeout(this.timer);
    this.setState({ answer });
    if (answer) this.timer = setTimeout(() => this.setState({ answer: undefined }), SHOWN_MS);
  }

  override componentWillUnmount() {
    clearTimeout(this.timer);
  }

  override render() {
    const { answer } = this.state;
    if (!answer) return null;
    return (
      <View style={styles.place}>
        <CodeCard {...this.props} answer={answer} style={styles.card} />
      </View>
    );
  }
}

const styles = CStyleSheet.create({
  place: { position: 'absolute', top: StatusBarHeight, left: 0, right: 0 },
  card: { boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)' },
});
