/*
 * Brings up the contact help, the video library and the product carousel from buttons. Help is
 * driven by local state, while videos and products come from hooks whose opening function goes to
 * a button and whose remaining values are spread onto the component that shows them.
 */
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { useRequests } from '../core/requests/useRequests';
import { ProspectingCarousel } from '../startup/products/ProspectingCarousel';
import { useProspecting } from '../startup/products/useProspecting';
import { OnboardingHelp } from '../startup/shared/onboardingHelp/OnboardingHelp';
import { useVideoLibrary } from '../startup/videos/useVideoLibrary';
import { VideoLibrary } from '../startup/videos/VideoLibrary';

/** What opens over the login screen. */
export default function Overlays() {
  // Holds where the help was opened from; undefined keeps it closed.
  const [help, setHelp] = useState<'login' | 'signUp'>();
  const { load, isLoading, errorApiResponse } = useRequests();
  // The library loads through `load`, so the loading text and error code above come from the same
  // `useRequests`.
  const { getVideos, ...videos } = useVideoLibrary(load);
  const { showProspecting, ...products } = useProspecting('showcase');
  return (
    <>
      <Text>{isLoading ? 'chargement' : errorApiResponse.code}</Text>
      <Button title="Contact" onPress={() => setHelp('login')} />
      <Button title="Contact depuis l’inscription" onPress={() => setHelp('signUp')} />
      <OnboardingHelp
        show={help !== undefined}
        callback={() => setHelp(undefined)}
        fromSignUp={help === 'signUp'}
      />
      <Button title="Vidéos" onPress={getVideos} />
      <VideoLibrary {...videos} />
      <Button title="Produits" onPress={showProspecting} />
      <ProspectingCarousel {...products} />
    </>
  );
}
