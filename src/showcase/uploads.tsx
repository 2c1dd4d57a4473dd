/*
 * Shows the upload widgets in four parts, picked by a row of buttons. Two parts run useUploads for
 * real, each with its own protocol and limits, and hand the result to their cards and dialogs. The
 * other two need no uploads: one draws cards from fixed sample files, the other is the page after
 * sending. A press logs the member in first and only then switches the part, so at most one part
 * is mounted at a time.
 */
import { useState } from 'react';
import { Button, Text, View } from 'react-native';
import { color } from '../core/theme/color';
import type { DocumentSlot, FileState, UploadFileItem } from '../core/uploads/records';
import { UploadLimits } from '../core/uploads/UploadLimits';
import { useUploads } from '../core/uploads/useUploads';
import { LenghtDocsView } from '../screens/follow-up/missingDocs/LenghtDocsView';
import { PecInfoCard } from '../screens/follow-up/missingDocs/PecInfoCard';
import { Submited } from '../screens/follow-up/missingDocs/Submited';
import { MissingDocCard } from '../ui/documents/missingDocs/MissingDocCard';
import { UploadDialogs } from '../ui/documents/picking/UploadDialogs';
import { LHFolderItem } from '../ui/documents/uploadCard/LHFolderItem';
import { LHUploadFileCard } from '../ui/documents/uploadCard/LHUploadFileCard';
import { logIn } from './logIn';

/**
 * These words are at once the titles of the buttons, their keys and the values of the state.
 */
type Part = 'demande' | 'dépôt' | 'états' | 'page';

export default function UploadPages() {
  // Undefined means that only the buttons show, as at the start and after the button of the last
  // page.
  const [part, setPart] = useState<Part>();
  const [isReady, setReady] = useState(false);
  const parts: Part[] = ['demande', 'dépôt', 'états', 'page'];
  // Makes the press handler of one part. The login is awaited before either state changes, so a
  // part that this press mounts finds the member logged in. If the login fails, the part shown
  // before stays.
  const open = (next: Part) => async () => {
    await logIn('0600000001');
    setReady(true);
    setPart(next);
  };
  return (
    <>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {parts.map((name) => (
          <Button key={name} title={name} onPress={open(name)} />
        ))}
      </View>
      {isReady && part === 'demande' && <Request />}
      {isReady && part === 'dépôt' && <Deposit />}
      {part === 'états' && <States />}
      {part === 'page' && <Submited onPressButton={() => setPart(undefined)} />}
    </>
  );
}

/** A journey whose files wait under an operation code. */
function Request() {
  // Only the total is limited here; no limit for a single file is passed. Of the two slots, the
  // first is marked 'O' and the second 'N'. The index of a slot is what toggle and chooseSource
  // take to know which card was pressed.
  const limits = { total: UploadLimits.totalMaxSize };
  const uploads = useUploads({ protocol: 'operationCode', limits }, [
    { motif: 'Ordonnance', obligatoire: 'O', code: 'ORD' },
    { motif: 'Compte rendu', obligatoire: 'N', code: 'CR' },
  ]);
  return (
    <>
      {uploads.slots.map((slot, index) => (
        <MissingDocCard
          key={slot.motif}
          {...slot}
          showMissingDocs={slot.showDocs}
          onPressAccordionIcon={() => uploads.toggle(index)}
          onAddButtonPress={() => uploads.chooseSource(index)}
          onPressCancel={uploads.askToRemove}
          accessibilityLabel="request"
        />
      ))}
      <Text>Total : {uploads.totalSize.toFixed(2)}</Text>
      <Text>{uploads.canSend ? 'Prêt' : 'Incomplet'}</Text>
      <UploadDialogs uploads={uploads} popUpLabels={{ deleteModal: 'request_delete' }} />
    </>
  );
}

/** A journey whose request names each file by its id. */
function Deposit() {
  // One value serves as both limits, so a single file of the largest size leaves no room for
  // another.
  const limits = { file: UploadLimits.maxSize, total: UploadLimits.maxSize };
  // There is one slot only, so its files and the total over the slots describe the same card. Once
  // sending is possible, the text below counts the ids that the request would name.
  const uploads = useUploads({ protocol: 'documentIds', limits }, [{ motif: 'Documents' }]);
  return (
    <>
      {uploads.slots.map((slot, index) => (
        <LHUploadFileCard
          key={slot.motif}
          isAmc
          files={slot.files}
          totalSize={uploads.totalSize}
          openInfo={() => undefined}
          onAddButtonPress={() => uploads.chooseSource(index)}
          onCancelPress={uploads.askToRemove}
          accessibilityLabel="deposit"
        />
      ))}
      <Text>{uploads.canSend ? `Prêt : ${uploads.fileIds.length}` : 'Incomplet'}</Text>
      <UploadDialogs
        uploads={uploads}
        retries={[]}
        sizeTexts={{
          file: 'create_amc_docs_size_error_details',
          total: 'create_amc__docs_total_size_error_details',
        }}
      />
    </>
  );
}

/**
 * Builds a sample file. The state is spread last, so its own fields, such as a percentage or an
 * id, join the fixed ones and would win over them. The name is also the key, so names within one
 * list must differ.
 */
const file = (name: string, state: FileState): UploadFileItem => ({
  key: name,
  name,
  type: 'application/pdf',
  size: '1.50',
  date: '07/03/2026',
  uri: '',
  MissingDocIndex: 0,
  ...state,
});

/**
 * Kept apart from the list because several samples below show this file alone.
 */
const uploaded = file('ordonnance-du-docteur.pdf', { state: 'uploaded', id: 1 });
/**
 * One finished file, two on their way at 0 and 79 percent, and one that is sent but has no id yet.
 */
const files = [
  uploaded,
  file('scan.pdf', { state: 'sending', percentage: 0 }),
  file('photo.jpg', { state: 'sending', percentage: 79 }),
  file('radio.png', { state: 'sent' }),
];

/**
 * Three cards spread this. The last of them sets its motif after the spread, so its own title wins
 * over 'Ordonnance'.
 */
const slot: Pick<DocumentSlot, 'motif' | 'size'> = { motif: 'Ordonnance', size: 1.5 };

function States() {
  // One state for both bubbles: opening one closes the other, and hide closes whichever is open.
  const [tooltip, setTooltip] = useState<'card' | 'button'>();
  const hide = () => setTooltip(undefined);
  // Only the card with the bubble gets these texts; the upload card is just told whether to show
  // its own.
  const tooltips = { tooltipTitle: 'Important à savoir !', tooltipDescription: 'La maladie.' };
  return (
    <>
      <Button title="bulle" onPress={() => setTooltip('card')} />
      <Button title="bulle du bouton" onPress={() => setTooltip('button')} />
      <View style={{ backgroundColor: color.forestGreen, padding: 16 }}>
        <LenghtDocsView docsLenght={3} />
      </View>
      <PecInfoCard
        doctorSpecialite="Médecin spécialiste"
        doctorName="Dr Salma Bennani"
        dateDemande="07/03/2026"
        benificiaire="Youssef El Amrani"
        reference="2026030712"
      />
      <MissingDocCard motif="Compte rendu" size={0} isMissingDoc />
      <MissingDocCard {...slot} didUpdate showMissingDocs files={files} obligatoire="O" />
      <MissingDocCard
        {...slot}
        {...tooltips}
        didUpdate
        files={files}
        hideInfoButtons
        toolTipVisible={tooltip === 'card'}
        setToolTipVisible={hide}
      />
      <MissingDocCard {...slot} motif="Attestation de RIB " fomRib obligatoire="O" />
      <LHUploadFileCard isMissed label="Facture du 12 mars" files={files} />
      <LHUploadFileCard
        offLinePec
        label="Ordonnance"
        isObligatoire="O"
        showInfo={tooltip === 'button'}
        hideTooltip={hide}
      />
      <LHUploadFileCard offLinePec label="Autres documents" isObligatoire="N" />
      <LHUploadFileCard isAmc files={[uploaded]} totalSize={5.8} openInfo={() => undefined} />
      <LHFolderItem file={uploaded} isEditing />
      <LHFolderItem file={uploaded} isEditing noSize />
    </>
  );
}
