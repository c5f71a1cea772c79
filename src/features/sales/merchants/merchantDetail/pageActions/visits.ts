import { compareDoorPhotos } from '#/features/sales/fieldWork/visits/shared/signIn/compareDoorPhotos';
import { hasInput } from '#/features/sales/fieldWork/visits/shared/VisitForm';
import type { VisitStore } from '#/features/sales/fieldWork/visits/shared/VisitStore';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { mayVisit } from '../shared/visitGate';
import type { MerchantPage } from './MerchantPage';

/** Opens the form of a visit, with what it had when it was folded away, on a phone that may visit. */
export async function startVisit(page: MerchantPage) {
  if (await mayVisit()) openVisitForm(page);
}

export async function openVisitForm({ merchant, askPage, open, load }: MerchantPage) {
  const { companyId, isPublic } = merchant;
  const isStored = await askPage('ViewVisitHome', { companyId });
  if (!isStored || isPublic) return;
  load();
  compareDoorPhotos(merchant, open);
}

interface Choices {
  leave: () => void;
  goOn: () => void;
}

/** Leaves a merchant's page, but not a visit that somebody has begun to fill in without asking him. */
export async function leaveMerchant(
  { isVisitedInSteps }: MerchantPage['merchant'],
  visit: VisitStore,
  choices: Choices,
) {
  const leave = () => {
    visit.formDataInit();
    choices.leave();
  };
  if (isVisitedInSteps || !hasInput(visit.formData)) {
    leave();
    return;
  }
  const key = await nativeBridge.alert({
    title: '确定要离开商户页面？',
    msg: '当前商户存在拜访未提交，离开后拜访信息将不保留',
    buttons: [
      { name: '继续拜访', textColor: colors.blue, key: 'confirm' },
      { name: '确定离开', key: 'cancel' },
    ],
  });
  if (key === 'confirm') choices.goOn();
  else if (key) leave();
}
