/*
 * Starts a visit to one merchant by collecting a photo, the person met and the companions, and
 * sending them as the 'begin' step. The page holds no form state itself: it reads and changes the
 * visit that merchantVisits gives for the companyId. On mounting it opens that visit, waits until
 * it is restored, and only then offers it the photo from the params. Whether submitting succeeds
 * directly or through the callback of sendStep, it ends in finish, which tells the status, resets
 * the form and hands back true.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import { isEmpty } from '#/platform/functions';
import type { Answers, Id } from '#/platform/navigation';
import { submitOnce } from '#/shell/common/submitOnce';
import { PageBase } from '#/shell/sales/PageBase';
import { VisitPhotoPicker } from '#/shell/sales/photos/VisitPhotoPicker';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { AccompanyRows, InterviewedRows } from '../shared/form/PeopleRows';
import { PositionRow } from '../shared/form/PositionRow';
import { placeFields } from '../shared/form/position';
import { VisitStatus } from '../shared/openMerchant';
import { sendStep, tellVisitStatus } from '../shared/signIn/visitStatus';
import { hasInput, lacksCompanion, type VisitLocation } from '../shared/VisitForm';
import { merchantVisits } from '../shared/VisitStore';

interface Params extends Answers<true> {
  companyId: Id;
  location?: VisitLocation;
  imgPath?: string;
}

/** Begins a visit with the photo that was just taken: whom the salesperson meets, and who came along. */
export default class SignInPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  /**
   * Without a location param this is an empty object, so the position row and placeFields get an
   * object either way.
   */
  private readonly location: VisitLocation = this.params?.location ?? {};
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly visit = merchantVisits.of(this, this.companyId);

  override componentDidMount() {
    this.checkParams(['companyId'], () => {
      const { visit } = this;
      this.untilUnmount(visit.open(() => this.finishPage()));
      // Not awaited: the refreshes below start while the form may still be restoring.
      this.begin();
      visit.people.refresh();
      visit.managers.refresh();
      this.keepFresh(this.merchant.detail);
      this.merchant.fetchInfoOnce();
    });
  }

  /** With the photo, unless the page comes back with more than that. */
  private async begin() {
    const { visit } = this;
    const photo = this.getParam('imgPath');
    // The check below has to see the restored form. Without the wait, a form that is not filled
    // yet would look empty and the photo would be set over earlier input.
    await visit.restored;
    if (!isEmpty(photo) && !hasInput(visit.formData)) visit.setImages([photo]);
  }

  private readonly leave = () => {
    this.visit.leave();
    this.goBack();
  };

  /**
   * The rows of people met pass 0 and the rows of companions pass 1; both go to the same page.
   */
  private readonly choosePerson = (type: 0 | 1) =>
    this.goPage('ViewInterviewedHomeList', { type, companyId: this.companyId });

  private readonly submit = submitOnce(async () => {
    const { merchant, visit } = this;
    // The network may have failed when the page opened.
    await merchant.fetchInfoOnce();
    // Read after the await, so that a merchant name fetched only just now is sent too.
    const fields = { comp_name: merchant.name, ...placeFields(this.location) };
    // Here finish may be called with words to show, while the line below calls it without. With a
    // falsy result and no callback the page stays open and keeps its form.
    const hasBegun = await sendStep(merchant, 'begin', () => visit.saveVisitReach(fields), this.finish);
    if (hasBegun) this.finish();
  });

  /**
   * The order matters: the form is reset only after the status has been told, and the page hands
   * back last.
   */
  private readonly finish = async (words?: string) => {
    await tellVisitStatus(this.merchant, VisitStatus.running, words);
    this.visit.formDataInit();
    this.handBack(true);
  };

  override render() {
    const { visit } = this;
    const { formData: form } = visit;
    // One missing part is enough to disable the button: a photo and a contact do not suffice while
    // lacksCompanion is true.
    const isIncomplete = isEmpty(form.comp_images) || isEmpty(form.contact_id) || lacksCompanion(form);
    return (
      <SalesPage
        safe
        title={this.merchant.name || '上门拜访'}
        hasInput={visit.wouldBeLost}
        leaveTitle="返回后不能保存当前内容"
        onBack={this.leave}
      >
        <ScrollView contentContainerStyle={styles.form}>
          <PositionRow location={this.location} />
          <View style={styles.photos}>
            <VisitPhotoPicker value={form.comp_images} onChange={visit.setImages} />
          </View>
          <View>
            <InterviewedRows form={form} onChoose={() => this.choosePerson(0)} />
            <AccompanyRows
              form={form}
              onSwitch={visit.switchAccompanied}
              onChoose={() => this.choosePerson(1)}
            />
          </View>
        </ScrollView>
        <Button type="primary" disabled={isIncomplete} style={styles.submit} onPress={this.submit}>
          提交
        </Button>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  form: { gap: 8, paddingBottom: 16 },
  photos: { padding: 16, backgroundColor: colors.white },
  submit: { margin: 16 },
});
