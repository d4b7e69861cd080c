import type { documents as english } from '../en/documents';
import type { Texts } from '../texts';
import {
  amlPolicy,
  licenceDescription,
  privacyPolicy,
  refundPolicy,
  responsibleGambling,
  termsAndRefunds,
} from './legal-documents';

export const documents: Texts<typeof english> = {
  rules: 'Qoidalar',
  'refund policy': 'Pulni qaytarish siyosati',
  'privacy policy': 'Maxfiylik siyosati',
  documents: 'Hujjatlar',
  'aml policy': 'AML siyosati',
  license: 'Litsenziya',
  'responsible gambling': "Mas'uliyatli o'yin",
  'terms and conditions': 'Qoidalar',
  'licence description': licenceDescription,
  'refund policy text': refundPolicy('Quelmar'),
  'confirm that read rules':
    "Men <0>qoidalarni</0> va <1>maxfiylik siyosatini</1> o'qib chiqdim va qabul qilaman",
  'responsible gambling title': "Mas'uliyatli o'yin",
  'responsible gambling text__documents/rules_quelmar': responsibleGambling('Quelmar'),
  'responsible gambling text__documents/rules_korvalin': responsibleGambling('Korvalin'),
  'privacy policy title': 'Maxfiylik siyosati',
  'privacy policy text__documents/rules_quelmar': privacyPolicy('Quelmar'),
  'privacy policy text__documents/rules_korvalin': privacyPolicy('Korvalin'),
  'aml policy title': 'Pul yuvishga qarshi siyosat',
  'aml policy text__documents/rules_quelmar': amlPolicy('Quelmar'),
  'aml policy text__documents/rules_korvalin': amlPolicy('Korvalin'),
  'refund policy title': "Xizmat ko'rsatish shartlari va pulni qaytarish siyosati",
  'refund policy text__documents/rules_quelmar': termsAndRefunds('Quelmar'),
  'refund policy text__documents/rules_korvalin': termsAndRefunds('Korvalin'),
};
