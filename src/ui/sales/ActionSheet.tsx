import { ActionSheet as Sheet } from '../base/ActionSheet/ActionSheet';
import { openPopup } from '../common/popups/openPopup';

interface SheetOptions {
  title?: string;
  options: readonly string[];
  /** The option that stands apart, under the others. */
  cancelButtonIndex?: number;
}

export const ActionSheet = {
  /** Offers options at the bottom and tells the place of the chosen one. */
  showActionSheetWithOptions(
    { title, options, cancelButtonIndex = -1 }: SheetOptions,
    onChoice: (index: number) => void,
  ) {
    openPopup(({ onClose, ...state }) => {
      const actions = options.map((text, index) => ({
        title: text,
        onPress() {
          onClose();
          onChoice(index);
        },
      }));
      return (
        <Sheet
          {...state}
          onClose={onClose}
          title={title}
          actions={actions.filter((_, index) => index !== cancelButtonIndex)}
          footerAction={actions[cancelButtonIndex]}
        />
      );
    });
  },
};
