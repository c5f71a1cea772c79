import { bottomHeight } from '#/platform/screen';
import { ConfirmBtns } from '../../common/ConfirmBtns';

interface ResetSubmitProps {
  reset: () => void;
  submit: () => void;
}

/** The buttons under a filter panel. */
export const ResetSubmit = ({ reset, submit }: ResetSubmitProps) => (
  <ConfirmBtns
    leftLabel="重置"
    rightLabel="确定"
    style={bottomHeight > 0 && { paddingBottom: bottomHeight }}
    onItemPress={kind => (kind === 'reset' ? reset() : submit())}
  />
);
