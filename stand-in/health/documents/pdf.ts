/** A PDF file of one page: a title and lines below it. */
export function pdf(title: string, ...lines: string[]): Uint8Array<ArrayBuffer> {
  // Backslashes and parentheses would end or alter a PDF string, so "(1)" is written "\(1\)". The
  // curly apostrophe has no place in Latin-1 and becomes a straight one.
  const show = (text: string) =>
    `(${text.replaceAll('’', "'").replace(/[\\()]/g, String.raw`\$&`)}) Tj`;
  // Td moves relative to the line before: the title stands at 760, the first line at 724, the next
  // at 704.
  const page = [
    `BT /F1 20 Tf 60 760 Td ${show(title)} /F1 12 Tf 0 -16 Td`,
    ...lines.map((line) => `0 -20 Td ${show(line)}`),
    'ET',
  ].join('\n');
  // Order matters: an object's number is its index plus one, and references such as "4 0 R" count
  // on it.
  const objects = [
    '<</Type /Catalog /Pages 2 0 R>>',
    '<</Type /Pages /Kids [3 0 R] /Count 1>>',
    '<</Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R ' +
      '/Resources <</Font <</F1 5 0 R>>>>>>',
    `<</Length ${page.length}>>\nstream\n${page}\nendstream`,
    '<</Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding>>',
  ];

  let file = '%PDF-1.4\n';
  const table = objects.map((object, index) => {
    // Taken before the object is appended, so it is where the object starts: 9 for the first,
    // after the header. An entry must fill 20 bytes, hence the padding and the space before the
    // newline.
    const place = String(file.length).padStart(10, '0');
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${place} 00000 n \n`;
  });
  const size = objects.length + 1;
  // Must be built before the table is appended, while file.length is still the place where "xref"
  // begins.
  const end = `trailer\n<</Size ${size} /Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`;
  file += `xref\n0 ${size}\n0000000000 65535 f \n${table.join('')}${end}`;
  // Latin-1 gives one byte per character, so the lengths and offsets counted in characters hold.
  // In UTF-8 each "é" would shift them by one.
  return Uint8Array.from(Buffer.from(file, 'latin1'));
}
