import type { Beneficiary } from '../../core/server/records/member';
import { StorageKeys } from '../../core/storage/StorageKeys';
import { saveItem } from '../../core/storage/storage';
import {
  getBeneficiarySexe,
  getBeneficiarySexeAndType,
  getBeneficiarySexeForFolder,
  getBeneficiarySexeGenerally,
} from './beneficiarySexe';
import { getBeneficiaryIconName } from './getBeneficiaryIconName';
import { reorderBenifits } from './reorderBenifits';

const person = (
  type: Beneficiary['type'],
  sex: Beneficiary['sex'],
  rest: Partial<Beneficiary> = {},
): Beneficiary => ({ type, sex, beneficiaryName: 'Lina', beneficiaryNumber: '1', ...rest });

const images = (records: { image: string }[]) => records.map(({ image }) => image).join(' ');

test('a family is grouped, and its members look different', () => {
  const { mainBenifit, conjoints, childs } = reorderBenifits([
    person('Adhérent principal', 'M', { beneficiaryNumber: 'replaced' }),
    ...(['F', 'F', 'M', 'F', 'F', 'F'] as const).map((sex) => person('Conjoint', sex)),
    ...(['M', 'M', 'M', 'F', 'F', 'F', 'A', 'M'] as const).map((sex) => person('Enfant', sex)),
    person('Adhérent principal', 'F'),
  ]);
  expect(mainBenifit).toMatchObject({ image: 'adherantPrincipalFemale', beneficiaryNumber: '1' });
  expect(images(conjoints)).toBe(
    'adherantPrincipalFemale adherantPrincipalFemale1 adherantPrincipalMale ' +
      'adherantPrincipalFemale2 adherantPrincipalFemale3 adherantPrincipalFemale4',
  );
  expect(images(childs)).toBe(
    'enfantMale1 enfantMale2 enfantMale3 enfantFemale1 enfantFemale2 enfantFemale1 enfantFemale2 ' +
      'enfantMale1',
  );
});

test('only active beneficiaries count, unless all are asked for', () => {
  const family = [
    person('Adhérent principal', 'M', { stateCode: 'RA' }),
    person('Enfant', 'M', { stateCode: 'RA' }),
    person('Enfant', 'M', { stateCode: 'EC' }),
    person('Enfant', 'M', { stateCode: '' }),
    person('Enfant', 'M'),
  ];
  const active = reorderBenifits(family);
  expect(active.mainBenifit).toBeNull();
  expect(images(active.childs)).toBe('enfantMale1 enfantMale2 enfantMale3');

  const all = reorderBenifits(family, true);
  expect(all.mainBenifit?.stateCode).toBe('EC');
  expect(all.childs.map(({ stateCode }) => stateCode)).toEqual(['EC', 'EC', 'EC', 'EC']);
});

test('a card shows 30 characters of a name', () => {
  const [fitting, long] = ['é'.repeat(30), 'é'.repeat(31)];
  const names = [fitting, long].map((beneficiaryName) =>
    person('Enfant', 'F', { beneficiaryName }),
  );
  expect(reorderBenifits(names).childs).toMatchObject([
    { name: fitting, completName: fitting },
    { name: `${fitting}...`, completName: long },
  ]);
});

test('the drawing by sex and type alone', () => {
  expect(getBeneficiaryIconName('F', 'Conjoint')).toBe('adherantPrincipalFemale');
  expect(getBeneficiaryIconName('A', 'Adhérent principal')).toBe('adherantPrincipalMale');
  expect(getBeneficiaryIconName('F')).toBe('enfantFemale1');
  expect(getBeneficiaryIconName('A', 'Enfant')).toBe('enfantMale1');
});

test('the stored member record tells the sex and type of a beneficiary', async () => {
  const nobody = { sexe: undefined, type: undefined };
  for (const stored of [undefined, '{}', '{"beneficiaries":null}']) {
    await saveItem(StorageKeys.userInfo, stored);
    expect(await getBeneficiarySexeAndType(12)).toEqual(nobody);
  }

  const beneficiaries = [
    person('Conjoint', 'M', { beneficiaryNumber: '12' }),
    person('Enfant', 'F', { beneficiaryNumber: '12' }),
    person('Enfant', 'M', { beneficiaryNumber: '120' }),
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
