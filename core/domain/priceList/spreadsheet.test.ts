import { deflateSync, strToU8, zipSync } from 'fflate';

import { parseXlsx } from '@/core/domain/priceList/spreadsheet';
import { processorMs } from '@/tests/support/processorMs';

const SHEET = 'xl/worksheets/sheet1.xml';
const STRINGS = 'xl/sharedStrings.xml';

function aWorkbook(rows: string, { strings = '', level = 6 as 0 | 6 } = {}) {
  const sheet = `<worksheet><cols><col min="1"/></cols><sheetData>${rows}</sheetData></worksheet>`;
  const files = { [SHEET]: strToU8(sheet), ...(strings && { [STRINGS]: strToU8(strings) }) };
  return zipSync(files, { level });
}

const row = (content: string, number = 1) => `<row r="${number}">${content}</row>`;

it.each([0, 6] as const)('reads the texts of a workbook packed at level %d', async (level) => {
  const strings = '<sst><si><t>Prestation</t></si><si><r><t>Cou</t></r><r><t>pe</t></r></si></sst>';
  const rows = [
    row('<c r="A1" t="s"><v>0</v></c><c r="C1" t="inlineStr"><is><t> Prix </t></is></c>'),
    row(
      '<c r="A2" t="s"><v>1</v></c><c><v>80</v></c><c t="s"><v>9</v></c><c r="AY2"><v>1</v></c>',
      2,
    ),
    row('<c t="str"><f>A1</f><v>a &amp;lt; &#233; &#9999999; &#55357;</v></c>', 5),
    '<row r="6"/>',
  ].join('');
  expect(await parseXlsx(aWorkbook(rows, { strings, level }))).toEqual([
    ['Prestation', '', 'Prix'],
    ['Coupe', '80', ''],
    [],
    [],
    ['a &lt; é &#9999999; &#55357;'],
  ]);
});

it.each([
  ['149.99999999999997', '150'],
  ['1.5E+2', '150'],
  ['0.125', '0.13'],
  ['1.005', '1.01'],
  ['0.0625', '0.06'],
  ['0.5', '0.5'],
])('reads the number %s as %s', async (written, expected) => {
  expect(await parseXlsx(aWorkbook(row(`<c><v>${written}</v></c>`)))).toEqual([[expected]]);
});

it('stops after row 2000 and drops rows out of order', async () => {
  const cell = (text: string) => `<c t="str"><v>${text}</v></c>`;
  const rows = [
    row(cell('last'), 2000),
    row(cell('again'), 7),
    row(cell('x'), 2001),
    row(cell('y'), 3),
  ];
  const read = await parseXlsx(aWorkbook(rows.join('')));
  expect(read).toHaveLength(2000);
  expect(read.flat()).toEqual(['last']);
});

/** Changes the bytes that say how large the entry is, so that only inflating can tell. */
function withDeclaredSize(file: Uint8Array, size: number) {
  const view = new DataView(file.buffer, file.byteOffset);
  view.setUint32(view.getUint32(file.length - 6, true) + 24, size, true);
  return file;
}

it('stops a workbook that unpacks without end', async () => {
  const bomb = zipSync({ [SHEET]: new Uint8Array(25_000_000) });
  await expect(parseXlsx(bomb)).rejects.toThrow('XLSX_TOO_BIG');
  await expect(parseXlsx(withDeclaredSize(bomb, 100))).rejects.toThrow('XLSX_TOO_BIG');
});

it('refuses whatever is no workbook', async () => {
  const good = aWorkbook(row('<c><v>1</v></c>'));
  const damaged = good.slice();
  damaged.fill(255, 30 + SHEET.length, 30 + SHEET.length + 20);
  const elsewhere = good.slice();
  new DataView(elsewhere.buffer).setUint32(good.length - 6, 0xfffffff0, true);
  const otherMethod = good.slice();
  const view = new DataView(otherMethod.buffer);
  view.setUint16(view.getUint32(good.length - 6, true) + 10, 12, true);

  for (const bytes of [
    new Uint8Array(0),
    new Uint8Array(100_000),
    strToU8('Prestation;Prix'),
    deflateSync(good),
    good.slice(0, -30),
    damaged,
    elsewhere,
    otherMethod,
    zipSync({ 'other.xml': strToU8('<row/>') }),
  ]) {
    await expect(parseXlsx(bytes)).rejects.toThrow('XLSX_INVALID');
  }
});

it('reads a broken sheet in one pass', async () => {
  const readBoth = async () => {
    await parseXlsx(aWorkbook('<row><c>'.repeat(100_000)));
    await parseXlsx(aWorkbook(row('<c><v>'.repeat(100_000) + '<'.repeat(100_000))));
  };
  expect(await processorMs(readBoth)).toBeLessThan(3000);
});
