import { Choice, type ChoiceProps, type MarkType } from './Choice';
import { useRadioInject } from './RadioGroup';

interface RadioProps extends ChoiceProps {
  /** What the group reports when this radio is pressed. */
  name?: unknown;
  /** Without it the group decides. */
  iconType?: MarkType;
  onPress?: () => void;
}

/** One of a group, of which the pressed one is active. */
export function Radio({ name, onPress, ...choice }: RadioProps) {
  const { active, setActive, injectIconType, injectIconSize, injectPosition } = useRadioInject(name);
  return (
    <Choice
      {...choice}
      role="radio"
      active={active}
      iconType={choice.iconType ?? injectIconType}
      iconSize={choice.iconSize ?? injectIconSize}
      position={choice.position ?? injectPosition}
      onPress={() => {
        onPress?.();
        setActive(name);
      }}
    />
  );
}
