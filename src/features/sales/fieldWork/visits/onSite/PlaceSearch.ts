import type { MerchantStore } from '#/features/sales/merchants/merchantDetail/shared/MerchantStore';
import { reportFault } from '#/shell/common/reportFault';
import { locateVisit, readDistance, searchEnds } from '../shared/form/position';
import { openMerchant } from '../shared/openMerchant';
import type { VisitLocation } from '../shared/VisitForm';
import type { VisitStore } from '../shared/VisitStore';

/** Looks where the salesperson stands, and asks him when that is too far from the merchant whom he visits. */
export class PlaceSearch {
  isRunning = false;
  /** Ends by itself, also without a position. */
  private latest: Promise<unknown> = Promise.resolve();
  /** Where he was found, until he has been asked about it. */
  private found?: VisitLocation;

  constructor(
    private readonly merchant: MerchantStore,
    private readonly visit: VisitStore,
    private readonly isShown: () => boolean,
    private readonly ask: (location: VisitLocation) => void,
  ) {}

  /** Notes a search that has begun: the visit waits for it. */
  follow(search: Promise<unknown>) {
    this.isRunning = true;
    this.latest = search.catch(reportFault).finally(() => {
      this.isRunning = false;
    });
    return this.latest;
  }

  async locate() {
    const location = await locateVisit(openMerchant(this.merchant).position);
    this.visit.formChange('location', location);
    this.found = location;
    this.askAboutRange();
    return location;
  }

  /** On another page it would seem to be about the merchant there: then it waits until this one shows again. */
  readonly askAboutRange = () => {
    const { found } = this;
    if (!found || !this.isShown()) return;
    this.found = undefined;
    if (this.isTooFar(found)) this.ask(found);
  };

  /** Only who can do something about it is asked. */
  private isTooFar({ distance }: VisitLocation) {
    return this.visit.isCanEditAddress > 0 && readDistance(distance).isOut;
  }

  /** Waits for the search under way. False when it has ended with a question to the salesperson. */
  async hasEndedWell() {
    const { location: before } = this.visit.formData;
    await searchEnds(this.latest);
    const { location } = this.visit.formData;
    return location === before || !this.isTooFar(location);
  }
}
