/*
 * Renders the avatars and compares their markup, to tell which references share a picture.
 */
import { render } from '@testing-library/react';
import { BenifitIcon } from './BenifitIcon';

/** The picture without the ids of its clips, which differ each time. */
const markup = (reference?: string | null) => {
  const { container } = render(<BenifitIcon reference={reference} width={40} height={40} />);
  return container.innerHTML.replace(/(id="|url\(#)[^")]*/g, '');
};

test('every avatar reference has a drawing of its own', () => {
  const references = [
    'adherantPrincipalMale',
    'adherantPrincipalFemale',
    'adherantPrincipalFemale1',
    'adherantPrincipalFemale2',
    'adherantPrincipalFemale3',
    'enfantFemale1',
    'enfantFemale2',
    'enfantMale1',
    'enfantMale2',
    'enfantMale3',
    'doctor',
  ];
  // Eleven references and the family make twelve; two that shared a drawing would leave fewer.
  expect(new Set([...references, undefined].map(markup)).size).toBe(12);
});

// `constructor` is a name that plain objects inherit: a lookup in one would find a function
// instead of nothing.
test.each([null, '', 'adherantPrincipalFemale4', 'enfantMale', 'Doctor', 'constructor'])(
  '%p shows the family',
  (reference) => {
    expect(markup(reference)).toBe(markup());
  },
);
