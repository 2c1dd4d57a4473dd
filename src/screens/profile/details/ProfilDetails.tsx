/*
 * Puts together the profile screen once the member's data is there. `reorderBenifits` splits the
 * beneficiaries between the identity card and the family section, while `useAvatar` and
 * `useSosContact` supply the picture, the contact and the refs of their sheets. A press on a card
 * opens a sheet through its ref, and the sheet's callbacks go back to the hooks. One `requests`
 * object links the avatar's calls to the loading indicator and the error display.
 */
import { useEffect } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BgSideMenu } from '../../../assets/backgrounds/BgSideMenu';
import { AnalyticsTags } from '../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../core/analytics/fireTag';
import { pop } from '../../../core/navigation/navigate';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { useRequests } from '../../../core/requests/useRequests';
import { color } from '../../../core/theme/color';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { SosContact } from '../../../shared/sosContact/SosContact';
import { LoadingIndicator } from '../../../ui/basics/LoadingIndicator';
import { reorderBenifits } from '../../../ui/beneficiaries/reorderBenifits';
import { RequestError } from '../../../ui/errors/RequestError';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { AvatarSheet } from './AvatarSheet';
import { Family } from './Family';
import { IdentityCard } from './IdentityCard';
import { RibSection } from './RibSection';
import { SosSection } from './SosSection';
import { type ProfilProps, useAvatar } from './useAvatar';
import { useSosContact } from './useSosContact';

/** Who the member is to the insurer, and who belongs to him. */
export const ProfilDetails = (props: ProfilProps) =>
  props.data && <Profil {...props} member={props.data} />;

/**
 * Kept apart from `ProfilDetails` so that its hooks run only when there is data: an early return
 * above them would change their number between renders, which React forbids. It also lets `member`
 * be non-null throughout.
 */
function Profil({ member, ...props }: ProfilProps & { member: NonNullable<ProfilProps['data']> }) {
  const { componentId } = props;
  const { homeData, userInfo, beneficiaries } = member;
  const { mainBenifit, conjoints, childs: enfants } = reorderBenifits(beneficiaries);
  // The same object must go to `useAvatar`, to the 'avatar' pending check and to `RequestError`;
  // with separate ones, the avatar's loading and errors would not show here.
  const requests = useRequests();
  // The rest, `pictures`, is spread onto `AvatarSheet`, so it has to keep supplying the handlers
  // which that sheet requires.
  const { avatar, avatarSheet, ...pictures } = useAvatar(member.avatar, props, requests);
  // The section shows only with a secondary address, so a contact with just a phone number stays
  // hidden. The sheet is mounted either way, and `sosSheet` is its handle.
  const { contact, sosSheet, updateInfoSos } = useSosContact();
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => fireTag(AnalyticsTags.seeProfile), []);
  // The system's back button pops the same screen as the arrow in the bar.
  useBackButton(() => pop(componentId));

  // The picture is placed absolutely and comes first, so the bar and the cards are drawn over it.
  // Both sheets sit outside the scroll view and the loading indicator, so they neither scroll with
  // the cards nor depend on that wrapper.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <View style={styles.picture} aria-hidden>
        <BgSideMenu width={windowDimensions.width} height={top + pictureHeight} />
      </View>
      <View style={[styles.bar, { marginTop: top }]}>
        <BackArrow onPress={() => pop(componentId)} isOnMargin />
      </View>
      <LoadingIndicator isLoading={requests.pending.has('avatar')}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.cards, { paddingBottom: bottom + scale(24) }]}
        >
          <IdentityCard
            mainBenifit={mainBenifit}
            userInfo={userInfo}
            avatar={avatar}
            changeAvatar={() => avatarSheet.current?.open()}
          />
          {homeData?.modifyRib && (
            <RibSection componentId={componentId} rib={homeData.rib} userInfo={userInfo} />
          )}
          {!!contact?.secondaryAddress && (
            <SosSection contact={contact} edit={() => sosSheet.current?.open()} />
          )}
          <Family conjoints={conjoints} enfants={enfants} />
        </ScrollView>
      </LoadingIndicator>
      <AvatarSheet ref={avatarSheet} {...pictures} />
      <RequestError requests={requests} />
      <SosContact ref={sosSheet} onSaved={updateInfoSos} />
    </View>
  );
}

/** The first card stands half on the picture. */
const pictureHeight = scale(150);

/**
 * The numbers work with `pictureHeight`. Below the top inset, the bar takes at least 52 and the
 * list's padding 24, so the first card begins at 76 while the picture ends at 150, leaving 74
 * behind the card, before scaling. Change one and the overlap moves.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.alabaster },
  picture: { position: 'absolute', top: 0, start: 0 },
  bar: { justifyContent: 'center', minHeight: scale(52), paddingHorizontal: scale(16) },
  cards: { gap: scale(16), paddingTop: scale(24), paddingHorizontal: scale(16) },
});
