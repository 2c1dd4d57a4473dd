/*
 * Tests how `reorderBenifits` sorts, filters and shortens beneficiary records, and which drawing
 * each one gets. Drawings are compared as one string of names, so both their choice and their
 * order count.
 */
import type { Beneficiary } from '../../core/server/records/member';
import { getBeneficiaryIconName } from './getBeneficiaryIconName';
import { reorderBenifits } from './reorderBenifits';

/**
 * `rest` is spread last and can replace the default name and number or add a state code.
 */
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
  // Of two principals the later one stays: the number "replaced" is gone.
  expect(mainBenifit).toMatchObject({ image: 'adherantPrincipalFemale', beneficiaryNumber: '1' });
  // The first wife has no number. The husband in third place does not raise the count, so the
  // woman after him gets 2.
  expect(images(conjoints)).toBe(
    'adherantPrincipalFemale adherantPrincipalFemale1 adherantPrincipalMale ' +
      'adherantPrincipalFemale2 adherantPrincipalFemale3 adherantPrincipalFemale4',
  );
  // Boys go round three drawings and the others round two. The child of sex "A" follows three
  // girls and counts with them: 3 % 2 + 1 gives `enfantFemale2`.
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
  // Both "RA" records drop out, the principal among them; an empty or absent code counts as
  // active.
  const active = reorderBenifits(family);
  expect(active.mainBenifit).toBeNull();
  expect(images(active.childs)).toBe('enfantMale1 enfantMale2 enfantMale3');

  // With `forceActive` the records themselves also say "EC", whatever code came in.
  const all = reorderBenifits(family, true);
  expect(all.mainBenifit?.stateCode).toBe('EC');
  expect(all.childs.map(({ stateCode }) => stateCode)).toEqual(['EC', 'EC', 'EC', 'EC']);
});

// The limit applies before the dots, so a cut name is 33 characters long. `completName` keeps the
// whole text.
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

// Anything but "F" gets a male drawing, and a missing type is treated as a child.
test('the drawing by sex and type alone', () => {
  expect(getBeneficiaryIconName('F', 'Conjoint')).toBe('adherantPrincipalFemale');
  expect(getBeneficiaryIconName('A', 'Adhérent principal')).toBe('adherantPrincipalMale');
  expect(getBeneficiaryIconName('F')).toBe('enfantFemale1');
  expect(getBeneficiaryIconName('A', 'Enfant')).toBe('enfantMale1');
});
