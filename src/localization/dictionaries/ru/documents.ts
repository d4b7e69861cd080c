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
  rules: 'Правила',
  'refund policy': 'Refund Policy',
  'privacy policy': 'Privacy Policy',
  documents: 'Документы',
  'aml policy': 'Политика AML',
  license: 'Лицензия',
  'responsible gambling': 'Ответственная игра',
  'terms and conditions': 'Правила',
  // The bookmaker's betting licence is written in English, so its description isn't translated.
  'licence description': licenceDescription,
  'refund policy text': refundPolicy('Quelmar'),
  'confirm that read rules': 'Я прочитал и принимаю <0>правила</0> и <1>политику конфиденциальности</1>',
  'responsible gambling title': 'Ответственная игра',
  'responsible gambling text__documents/rules_quelmar': responsibleGambling('Quelmar'),
  'responsible gambling text__documents/rules_korvalin': responsibleGambling('Korvalin'),
  'privacy policy title': 'Политика конфиденциальности',
  'privacy policy text__documents/rules_quelmar': privacyPolicy('Quelmar'),
  'privacy policy text__documents/rules_korvalin': privacyPolicy('Korvalin'),
  'aml policy title': 'Политика противодействия отмыванию денег',
  'aml policy text__documents/rules_quelmar': amlPolicy('Quelmar'),
  'aml policy text__documents/rules_korvalin': amlPolicy('Korvalin'),
  'refund policy title': 'Условия обслуживания и политика возврата средств',
  'refund policy text__documents/rules_quelmar': termsAndRefunds('Quelmar'),
  'refund policy text__documents/rules_korvalin': termsAndRefunds('Korvalin'),
};
