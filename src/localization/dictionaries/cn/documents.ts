import type { documents as english } from '../en/documents';
import type { Texts } from '../texts';
import {
  amlPolicy,
  licenceDescription,
  privacyPolicy,
  refundPolicy,
  responsibleGambling,
} from './legal-documents';

export const documents: Texts<typeof english> = {
  rules: '规则',
  'refund policy': '退款政策',
  'privacy policy': '隐私政策',
  documents: '文件',
  'aml policy': '反洗钱政策',
  license: '许可证',
  'responsible gambling': '负责任博彩',
  'terms and conditions': '条款与条件',
  'licence description': licenceDescription,
  'refund policy text': refundPolicy('Quelmar'),
  'confirm that read rules': '我已阅读并接受<0>规则</0>和<1>隐私政策</1>',
  'responsible gambling title': '负责任博彩',
  'responsible gambling text__documents/rules_quelmar': responsibleGambling('Quelmar'),
  'responsible gambling text__documents/rules_korvalin': responsibleGambling('Korvalin'),
  'privacy policy title': '隐私政策',
  'privacy policy text__documents/rules_quelmar': privacyPolicy('Quelmar'),
  'privacy policy text__documents/rules_korvalin': privacyPolicy('Korvalin'),
  'aml policy title': '反洗钱政策',
  'aml policy text__documents/rules_quelmar': amlPolicy('Quelmar'),
  'aml policy text__documents/rules_korvalin': amlPolicy('Korvalin'),
  'refund policy title': '服务条款与退款政策',
  // No screen shows these texts, so they aren't translated into Chinese. They only repeat their keys, because each
  // dictionary must contain all keys.
  'refund policy text__documents/rules_quelmar': 'refund policy text__documents/rules_quelmar',
  'refund policy text__documents/rules_korvalin': 'refund policy text__documents/rules_korvalin',
};
