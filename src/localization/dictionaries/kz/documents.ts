import type { documents as english } from '../en/documents';
import { licenceDescription } from '../en/legal-documents';
import type { Texts } from '../texts';
import {
  amlPolicy,
  privacyPolicy,
  refundPolicy,
  responsibleGambling,
  termsAndRefunds,
} from './legal-documents';

export const documents: Texts<typeof english> = {
  rules: 'Ережелер',
  'refund policy': 'Ақшаны қайтару саясаты',
  'privacy policy': 'Құпиялылық саясаты',
  documents: 'Құжаттар',
  'aml policy': 'AML саясаты',
  license: 'Лицензия',
  'responsible gambling': 'Жауапты ойын',
  'terms and conditions': 'Ережелер',
  // The licence is written in English, so its description isn't translated.
  'licence description': licenceDescription,
  'refund policy text': refundPolicy('Quelmar'),
  'confirm that read rules': 'Мен <0>ережелерді</0> және <1>құпиялылық саясатын</1> оқып, қабылдаймын',
  'responsible gambling title': 'Жауапты ойын',
  'responsible gambling text__documents/rules_quelmar': responsibleGambling('Quelmar'),
  'responsible gambling text__documents/rules_korvalin': responsibleGambling('Korvalin'),
  'privacy policy title': 'Құпиялылық саясаты',
  'privacy policy text__documents/rules_quelmar': privacyPolicy('Quelmar'),
  'privacy policy text__documents/rules_korvalin': privacyPolicy('Korvalin'),
  'aml policy title': 'Ақшаны жылыстатуға қарсы саясат',
  'aml policy text__documents/rules_quelmar': amlPolicy('Quelmar'),
  'aml policy text__documents/rules_korvalin': amlPolicy('Korvalin'),
  'refund policy title': 'Қызмет көрсету шарттары және ақшаны қайтару саясаты',
  'refund policy text__documents/rules_quelmar': termsAndRefunds('Quelmar'),
  'refund policy text__documents/rules_korvalin': termsAndRefunds('Korvalin'),
};
