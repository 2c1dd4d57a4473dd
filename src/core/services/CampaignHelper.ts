import { openUrl } from '../../platform/links';
import { navigate, navigationType, pop } from '../navigation/navigate';
import { ScreenNames } from '../navigation/ScreenNames';
import { fetchData } from '../server/fetchData';
import type { Campaign } from '../server/records/content';
import type { Adherent } from '../server/records/member';
import { storedMember } from '../session/memberRecord';
import { readText, valueForKey, writeText } from '../storage/storage';
import { faqMode } from '../tables/faq';

/** What the action button of a campaign opens, as the content server calls it. */
const CampaignRedirections = {
  external: 'External',
  faqScreen: 'FAQ',
  lumoSos: 'LumoSos',
  contact: 'Contactez nous',
  bloodCenter: 'Don du sang',
} as const;

type Text = string | null | undefined;

/** Key of the campaigns that were dismissed on this phone, whoever was logged in. */
const ignoredCampaigns = 'ignoredCampaignsArray';

/** Seconds since the epoch; NaN for what is no date. No date at all counts as the epoch itself. */
const secondsOf = (date: Text) => (date === null ? 0 : Date.parse(date ?? '') / 1000);

/** The page that the publisher shows to some members when their home opens. */
export class CampaignHelper {
  private static instance?: CampaignHelper;

  /** The newest one. When it is switched off, an older one does not take its place. */
  private campaign?: Campaign;
  private campaignActive = false;

  private constructor() {}

  static getInstance(): CampaignHelper {
    CampaignHelper.instance ??= new CampaignHelper();
    return CampaignHelper.instance;
  }

  getCampaignId = () => this.campaign?.id ?? null;
  getTitle = () => this.campaign?.attributes.title;
  getContent = () => this.campaign?.attributes.content;
  /** A path, to be put right behind the content server's address. */
  getImage = () => this.campaign?.attributes.image?.data?.attributes.url;
  getRedirection = () => this.campaign?.attributes.redirection;
  getRedirectTo = () => this.campaign?.attributes.redirectTo;
  getButtonLabelRedirection = () => this.campaign?.attributes.buttonLabelRedirection;
  getUrl = () => this.campaign?.attributes.url;

  /** Nobody waits for the answer: without it there is no campaign. */
  getCampaignApi(): void {
    void fetchData
      .getCampaign()
      .then(({ data }) => {
        // An empty list ends like a failed call.
        this.campaign = data.data.reduce((one, other) => (other.id > one.id ? other : one));
        this.campaignActive = this.campaign.attributes.campaignActive;
      })
      .catch(() => {
        this.campaignActive = false;
      });
  }

  /** Whether the campaign runs today and is meant for the member who is logged in. */
  async isCampaignActivated(): Promise<boolean> {
    if (!this.campaign || !this.campaignActive) return false;
    const { startDate, endDate } = this.campaign.attributes;
    const now = Math.floor(Date.now() / 1000);
    const runs = secondsOf(startDate) <= now && now <= secondsOf(endDate);
    return runs && (await this.isUserEligibleForCampaign());
  }

  private async isUserEligibleForCampaign(): Promise<boolean> {
    const member = (await storedMember())?.adherent;
    return (
      member !== undefined && this.isContractTypeEligible(member) && this.isUserEligible(member)
    );
  }

  private isContractTypeEligible({ contractType }: Adherent): boolean {
    const types = this.campaign?.attributes.app_contract_types?.data ?? [];
    return types.some(({ attributes }) => attributes.name === contractType);
  }

  /** Each field of the member that the campaign names must hold one of the accepted values. */
  private isUserEligible(member: Adherent): boolean {
    const targetings = this.campaign?.attributes.app_campaign_targetings?.data;
    if (!targetings) return false;
    return Object.entries(member).every(([field, value]) => {
      const accepted = targetings.filter(({ attributes }) => attributes.type === field);
      return accepted.length === 0 || accepted.some(({ attributes }) => attributes.name === value);
    });
  }

  async checkIfCampaignIdExists(campaignId: number): Promise<boolean> {
    return (await valueForKey<number[]>(ignoredCampaigns))?.includes(campaignId) ?? false;
  }

  /** Never shows a campaign on this phone again, and closes its screen. */
  async ignoreCampaign(campaignId: number, componentId: string): Promise<void> {
    try {
      const ignored: number[] = JSON.parse((await readText(ignoredCampaigns)) ?? '[]');
      await writeText(ignoredCampaigns, JSON.stringify([...ignored, campaignId]));
      pop(componentId);
    } catch (error) {
      console.error('The campaign could not be dismissed', error);
    }
  }

  /** Does what the action button of a campaign says. */
  navigateTo(redirectTo: Text, componentId: string, url: Text): void {
    const { push } = navigationType;
    switch (redirectTo) {
      case CampaignRedirections.external:
        void openUrl({ page: url });
        break;
      case CampaignRedirections.faqScreen:
        navigate(push, ScreenNames.faqScreen, componentId, faqMode.connected);
        break;
      case CampaignRedirections.lumoSos:
        navigate(push, ScreenNames.lumoSos, componentId);
        break;
      case CampaignRedirections.contact:
        navigate(push, ScreenNames.helpSection, componentId);
        break;
      case CampaignRedirections.bloodCenter:
        navigate(push, ScreenNames.bloodCenters, componentId);
    }
  }
}
