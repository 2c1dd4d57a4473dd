import dayjs from 'dayjs';
import { device } from '../../platform/device';
import { fetchData } from '../server/fetchData';
import type { CsatEligibility, CsatJourney, PlatformName } from '../server/records/surveys';
import { storedMember } from '../session/memberRecord';
import { StorageKeys } from '../storage/StorageKeys';
import { deleteItemFor, readText, removeText, storedValue, writeText } from '../storage/storage';
import { apiStringDateToIsoDate, dates } from '../tables/dates';

/** How often a survey was dismissed, and when last ("DD/MM/YYYY"). */
type Refusals = { count: number; date: string };
type JourneyRefusals = Refusals & { satisfaction: CsatJourney };

/** So many refusals in a row, and the survey stays away until the last one is old enough. */
const refusalLimit = 3;
const restingDays = { csat: 30, nps: 90 };

const today = () => dayjs().format(dates.dayMonthYear);

const isWithin = (days: number, date: string) =>
  !dayjs(apiStringDateToIsoDate(date)).isBefore(dayjs().subtract(days, 'day'), 'day');

const storedAdherent = async () => (await storedMember())?.adherent;

const journeyRefusalsKey = (owner: string | number) =>
  `${StorageKeys.canceledSatisfactions}_${owner}`;

/** Refusals on a phone that nobody is logged in on are the phone's own. */
const refusalOwner = async () =>
  (await storedAdherent())?.adherentNumber ?? (await device.uniqueId());

async function npsRefusalsKey(): Promise<string> {
  const member = await storedAdherent();
  if (!member) throw new Error('Nobody is logged in');
  return `${StorageKeys.canceledNps}_${member.adherentNumber}`;
}

const platformName: PlatformName = device.system === 'ios' ? 'IOS' : 'ANDROID';

/** Who answers a survey, and on what. */
async function respondent() {
  const member = await storedAdherent();
  return {
    phone: { platform: platformName, brand: device.brand, model: device.model },
    deviceId: await device.uniqueId(),
    version: device.appVersion,
    member: member && {
      contractNumber: member.contractNumber,
      adherentNumber: member.adherentNumber,
      name: member.name,
    },
  };
}

/** The two surveys: CSAT after a journey, NPS on the dashboard. */
export class SatisfactionHelper {
  private static instance?: SatisfactionHelper;

  /** The journeys whose survey is open on this phone; null until the server has said. */
  satisfactionData: CsatEligibility | null = null;
  /** Whether the NPS survey is open for this member; null until the server has said. */
  npsActivated: boolean | null = null;
  /** Seconds since the journey began. */
  csatBrowseDuration = 0;
  BrowseInterval: ReturnType<typeof setInterval> | null = null;

  private constructor() {}

  static getInstance(): SatisfactionHelper {
    SatisfactionHelper.instance ??= new SatisfactionHelper();
    return SatisfactionHelper.instance;
  }

  startBrowseDurationCounting(): void {
    this.stopCountDown();
    this.BrowseInterval = setInterval(() => {
      this.csatBrowseDuration += 1;
    }, 1000);
  }

  stopCountDown(): void {
    this.csatBrowseDuration = 0;
    if (this.BrowseInterval) clearInterval(this.BrowseInterval);
    this.BrowseInterval = null;
  }

  getNpsActivated(): boolean | null {
    return this.npsActivated;
  }

  setNpsActivated(activated: boolean | null): void {
    this.npsActivated = activated;
  }

  /** Asks which journeys have an open survey. Nobody waits for it. */
  getSatisfactionApi(): void {
    void device
      .uniqueId()
      .then(fetchData.getSatisfaction)
      .then(({ data }) => {
        this.satisfactionData = data;
      })
      .catch(() => undefined);
  }

  getNpsApi(): void {
    void fetchData
      .getNps(platformName)
      .then(({ data }) => {
        this.npsActivated = data.npsEligible;
      })
      .catch(() => undefined);
  }

  async satisfactionRateApi(
    journey: CsatJourney,
    rating: number,
    journeyDuration: number,
    message: string | null,
  ): Promise<void> {
    const { phone, deviceId, version, member } = await respondent();
    await fetchData.satisfactionRate({
      journey,
      ...phone,
      rating,
      deviceId,
      journeyDuration,
      message,
      version,
      ...member,
    });
    this.getSatisfactionApi();
  }

  async isSatisfactionActivated(journey: CsatJourney): Promise<boolean> {
    if (!this.satisfactionData?.includes(journey)) return false;
    return this.satisfactionEligibility(journey);
  }

  /** Counts one refusal, and closes the survey until the server opens it again. */
  async cancelSatisfaction(journey: CsatJourney): Promise<void> {
    this.satisfactionData = this.satisfactionData?.filter((open) => open !== journey) ?? null;
    const key = journeyRefusalsKey(await refusalOwner());
    const refusals = (await storedValue<JourneyRefusals[]>(key)) ?? [];
    const earlier = refusals.find(({ satisfaction }) => satisfaction === journey);
    const refusal = { satisfaction: journey, count: (earlier?.count ?? 0) + 1, date: today() };
    const updated = earlier
      ? refusals.map((one) => (one === earlier ? refusal : one))
      : [...refusals, refusal];
    await writeText(key, JSON.stringify(updated));
  }

  /** False while the member has dismissed this survey too often lately. */
  async satisfactionEligibility(journey: CsatJourney): Promise<boolean> {
    const owner = await refusalOwner();
    const stored = await storedValue<JourneyRefusals[]>(journeyRefusalsKey(owner));
    const recent = await this.removeOldSatisfactions(stored ?? [], owner);
    const refusals = recent.find(({ satisfaction }) => satisfaction === journey);
    return !refusals || refusals.count < refusalLimit;
  }

  async removeOldSatisfactions(
    refusals: JourneyRefusals[],
    owner: string | number,
  ): Promise<JourneyRefusals[]> {
    const recent = refusals.filter(({ date }) => isWithin(restingDays.csat, date));
    await writeText(journeyRefusalsKey(owner), JSON.stringify(recent));
    return recent;
  }

  /** The dashboard stores "canSeeNps" when it closes: the survey opens at the next visit. */
  async canSeeNps(): Promise<boolean> {
    if (!this.npsActivated || !(await readText(StorageKeys.canSeeNps))) return false;
    return this.npsEligibility();
  }

  async npsRateApi(rating: number, message: string | null): Promise<void> {
    const { phone, deviceId, version, member } = await respondent();
    await deleteItemFor(StorageKeys.canSeeNps);
    await fetchData.npsRate({ ...phone, rating, deviceId, message, version, ...member });
    this.getNpsApi();
  }

  async cancelNps(): Promise<void> {
    const key = await npsRefusalsKey();
    const earlier = await storedValue<Refusals>(key);
    this.npsActivated = false;
    const refusals: Refusals = { count: (earlier?.count ?? 0) + 1, date: today() };
    await writeText(key, JSON.stringify(refusals));
  }

  async npsEligibility(): Promise<boolean> {
    const key = await npsRefusalsKey();
    const refusals = await storedValue<Refusals>(key);
    if (refusals?.date && isWithin(restingDays.nps, refusals.date)) {
      return refusals.count < refusalLimit;
    }
    await removeText(key);
    return true;
  }
}
