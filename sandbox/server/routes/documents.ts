import { Hono } from 'hono';
import { locales } from '../../world';
import { notFound } from '../errors';

/**
 * Creates a PDF page with a title. The title must be in Latin letters, because others would need a font in the file.
 */
function writePdf(title: string): string {
  const text = `BT /F1 20 Tf 56 740 Td (${title.replace(/[\\()]/g, '\\$&')}) Tj ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const table = file.length;
  const size = objects.length + 1;
  return `${file}xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
}

const inEachLanguage = {
  AML_Policy: 'AML policy',
  Responsible_Gambling: 'Responsible gambling',
  Privacy_Policy: 'Privacy policy',
  Terms_and_Conditions: 'Terms and conditions',
};

const documents = new Map([
  ['rules_quelmar/License.pdf', 'Quelmar. License'],
  ...Object.entries(inEachLanguage).flatMap(([file, title]) =>
    locales.map((locale): [string, string] => [
      `rules_quelmar/${file}_${locale}.pdf`,
      `Quelmar. ${title} (${locale})`,
    ]),
  ),
]);

/** Serves the documents that the app links to, such as its rules. */
export const documentsRoutes = () =>
  new Hono().get('/documents/:path{.+}', (context) => {
    const title = documents.get(context.req.param('path'));
    if (!title) throw notFound(`No document ${context.req.path}`);
    return context.body(writePdf(title), 200, { 'content-type': 'application/pdf' });
  });
