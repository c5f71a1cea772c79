import { type ReactNode, useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { CardHeader } from './CardHeader';
import { cardStyles } from './styles';

interface Props {
  title?: string;
  subtitle?: string;
  /** Told whether the card is open now. */
  onFold: (isOpen: boolean) => void;
  children: ReactNode;
}

const { easeInEaseOut } = LayoutAnimation.Types;
const { opacity } = LayoutAnimation.Properties;
const folding = LayoutAnimation.create(500, easeInEaseOut, opacity);

/** A card that its title row folds and unfolds. */
export function FoldingCard({ title, subtitle, onFold, children }: Props) {
  const [isOpen, setOpen] = useState(true);
  const fold = () => {
    LayoutAnimation.configureNext(folding);
    setOpen(!isOpen);
    onFold(!isOpen);
  };
  return (
    <View style={cardStyles.card}>
      <CardHeader
        title={title}
        subtitle={subtitle}
        desc={isOpen ? '收起' : '展开全部'}
        arrow
        arrowDirection={isOpen ? 'up' : 'down'}
        onPress={fold}
      />
      {isOpen && children}
    </View>
  );
}
