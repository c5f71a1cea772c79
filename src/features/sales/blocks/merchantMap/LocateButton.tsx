import { StaticIcon } from '#/ui/sales/StaticIcon';
import { RoundButton } from './RoundButton';

interface Props {
  /** The map's middle is where the user is. */
  isHere: boolean;
  onPress: () => void;
}

/** Takes a map back to the user. */
export const LocateButton = ({ isHere, onPress }: Props) => (
  <RoundButton accessibilityLabel="回到我的位置" onPress={onPress}>
    <StaticIcon
      icon={isHere ? 'icon/icon_on_currentLocation' : 'icon/icon_off_currentLocation'}
      size={isHere ? 16 : 18}
    />
  </RoundButton>
);
