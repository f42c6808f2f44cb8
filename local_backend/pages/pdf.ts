/** A PDF's built-in fonts only have Latin-1; brackets and backslashes have a meaning there. */
const escape = (text: string): string => text.replaceAll('€', 'EUR').replace(/[\\()]/g, '\\$&');

/** A one-page document with a title and lines. */
export const pdf = (title: string, lines: string[]): Buffer => {
  // Each Td moves relative to the line before: the title stands at 770, the first line at 738, the
  // next at 720. Nothing starts a new page.
  const text = [
    `BT /Bold 20 Tf 56 770 Td (${escape(title)}) Tj /Regular 11 Tf 0 -32 Td`,
    ...lines.map((line) => `(${escape(line)}) Tj 0 -18 Td`),
    'ET',
  ].join('\n');
  const font = (name: string) => `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // An object's number is its position here plus one, and references such as "4 0 R" rely on that
  // order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /Bold 5 0 R /Regular 6 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(text, 'latin1')} >>\nstream\n${text}\nendstream`,
    font('Helvetica-Bold'),
    font('Helvetica'),
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // Taken before the object is appended. In Latin-1 one character is one byte, so the string's
    // length is the byte offset that the table needs.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return String(offset).padStart(10, '0');
  });
  // Each entry must be exactly 20 bytes, hence the ten padded digits and the space before the line
  // break.
  const table = offsets.map((offset) => `${offset} 00000 n \n`).join('');
  // Includes the free entry 0, so six objects give 7.
  const count = objects.length + 1;
  return Buffer.from(
    `${file}xref\n0 ${count}\n0000000000 65535 f \n${table}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`,
    'latin1',
  );
};
