/*
 * Holds the avatar that the profile shows and runs the two ways to change it: another picture, or
 * none. Both go through `change`, which closes the sheet, sends the server call together with the
 * update of the remembered card, and hands `send` the step that sets the picture on the page. A
 * picked picture is first loaded from the camera or gallery, and its copies are removed once the
 * upload has settled, whether or not it succeeded.
 */
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import type { ScreenProps } from '../../../core/navigation/navigate';
import { useChange } from '../../../core/requests/useChange';
import type { Requests } from '../../../core/requests/useRequests';
import { fetchData } from '../../../core/server/fetchData';
import { platforms } from '../../../core/settings/platforms';
import { timedName } from '../../../core/uploads/uploadRules';
import { removeCopies } from '../../../platform/pickedCopies';
import { pickAvatar } from '../../../platform/pickers';
import { jpegName } from '../../../platform/pickers/documentTypes';
import type { Avatar } from '../../../platform/pickers/types';
import { rememberedMember } from '../../../shared/login/rememberedMember';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';

/** `refresh`: shows another picture at home, too. */
export type ProfilProps = ScreenProps<'Profil'>;

/** The page has arrived before its sheet rises. */
const arrival = 400;

/** iPhones give no name that says anything. */
const nameOf = ({ name }: Avatar) =>
  name && Platform.OS !== platforms.ios ? jpegName(name) : timedName('jpg');

/** The member's picture, a base64 JPEG or null, and how he changes it. */
export function useAvatar(
  start: string | null,
  { otherData: showEditPhoto, refresh }: Pick<ProfilProps, 'otherData' | 'refresh'>,
  { load, send }: Requests,
) {
  // `start` counts for the first render only; a later value does not replace the picture.
  const [avatar, setAvatar] = useState(start);
  const changing = useChange(refresh);
  const avatarSheet = useRef<BottomSheetHandle>(null);

  useEffect(() => {
    if (!showEditPhoto) return;
    const timer = setTimeout(() => avatarSheet.current?.open(), arrival);
    // Without this, a timer could still try to open the sheet after the page has gone.
    return () => clearTimeout(timer);
  }, [showEditPhoto]);

  const closeSheet = () => avatarSheet.current?.close();

  function change(picture: string | null, call: () => Promise<unknown>) {
    closeSheet();
    const changeEverywhere = changing(async () => {
      // A call that fails throws here, so the remembered card keeps its old picture.
      await call();
      // Also for a member who has left the page meanwhile.
      await rememberedMember.changeAvatar(picture);
    });
    send('avatar', changeEverywhere, () => setAvatar(picture));
  }

  const addFile = (picture: Avatar) =>
    change(picture.base64, () =>
      fetchData
        .uploadProfileImage({ uri: picture.uri, type: 'image/jpeg', name: nameOf(picture) })
        .finally(() => removeCopies([picture])),
    );

  return {
    avatar,
    avatarSheet,
    closeSheet,
    // A picker that yields nothing ends here: nothing is sent and the sheet stays as it is.
    pickImgHandler: (source: 'camera' | 'gallery') =>
      load(
        'picture',
        () => pickAvatar(source),
        (picture) => picture && addFile(picture),
      ),
    resetAvatar: () => change(null, fetchData.deleteProfileImage),
  };
}
