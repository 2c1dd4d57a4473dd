/*
 * Stores member records of different completeness and looks beneficiaries up by number, through
 * each of the four functions.
 */
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem } from '../../core/storage/storage';
import {
  getBeneficiarySexe,
  getBeneficiarySexeAndType,
  getBeneficiarySexeForFolder,
  getBeneficiarySexeGenerally,
} from './beneficiarySexe';

test('the stored member record tells the sex and type of a beneficiary', async () => {
  const nobody = { sexe: undefined, type: undefined };
  // A missing record, one without a list and one whose list is null must give absent fields, not
  // an error.
  for (const stored of [undefined, '{}', '{"beneficiaries":null}']) {
    await saveItem(StorageKeys.userInfo, stored);
    expect(await getBeneficiarySexeAndType(12)).toEqual(nobody);
  }

  // Number 12 stands here twice, and the later entry, the girl, has to win. 120 shows that numbers
  // are compared whole. The adherent's own number 1 is not found among the beneficiaries.
  const beneficiaries = [
    { type: 'Conjoint', sex: 'M', beneficiaryNumber: '12' },
    { type: 'Enfant', sex: 'F', beneficiaryNumber: '12' },
    { type: 'Enfant', sex: 'M', beneficiaryNumber: '120' },
  ];
  await saveItem(
    StorageKeys.userInfo,
    JSON.stringify({ adherent: { adherentNumber: 1 }, beneficiaries }),
  );
  const girl = { sexe: 'F', type: 'Enfant' };
  expect(await getBeneficiarySexeAndType('12')).toEqual(girl);
  expect(await getBeneficiarySexeAndType(1)).toEqual(nobody);
  expect(await getBeneficiarySexeGenerally(12)).toBe('F');
  expect(await getBeneficiarySexe({ numeroBeneficiaire: 12 })).toBe('F');
  expect(await getBeneficiarySexeForFolder({ dossierMaladie: { numeroBeneficiaire: 12 } })).toEqual(
    girl,
  );
});
