/*
 * Shows the permission alert in its variant for refused access, opened by a button and closed
 * through `hidePopUp`, with the two Android contents drawn permanently below it for comparison.
 */
import { useState } from 'react';
import { Button } from 'react-native';
import { AndroidGpsContent, AndroidPermissionContent } from '../shared/map/AndroidContents';
import { PermissionAlert } from '../shared/map/PermissionAlert';

export default function Permission() {
  const [isShown, setShown] = useState(false);
  return (
    <>
      <Button title="Position refusée" onPress={() => setShown(true)} />
      <PermissionAlert
        show={isShown}
        isGpsActivation={false}
        hidePopUp={() => setShown(false)}
        fromPharmacy
      />
      <AndroidGpsContent />
      <AndroidPermissionContent />
    </>
  );
}
