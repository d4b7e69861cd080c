import { CommonScreenName } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { buildConfig } from '@/platform/build-config';

interface DocumentRow {
  locale: TextKey;
  /**
   * The address of a file, such as the privacy policy. Undefined if the app shows the document on a screen of its own.
   */
  link?: string;
  /** The screen that shows a document such as the refund policy. Undefined if the document is a file. */
  screen?: CommonScreenName;
}

/** Returns the bookmaker's documents, such as the privacy policy. `language` is a part of their file names. */
export const getDocumentsList = (language: string): DocumentRow[] => {
  const folder = `${buildConfig.CDN_URL}/documents/rules_quelmar`;
  return [
    { locale: 'aml policy', link: `${folder}/AML_Policy_${language}.pdf` },
    { locale: 'license', link: `${folder}/License.pdf` },
    { locale: 'responsible gambling', link: `${folder}/Responsible_Gambling_${language}.pdf` },
    { locale: 'refund policy', screen: CommonScreenName.RefundPolicy },
    { locale: 'privacy policy', link: `${folder}/Privacy_Policy_${language}.pdf` },
    { locale: 'terms and conditions', link: `${folder}/Terms_and_Conditions_${language}.pdf` },
  ];
};
