const LETTERS =
  'аАбБвВгГдДеЕёЁжЖзЗиИйЙкКлЛмМнНоОпПрРсСтТуУфФхХцЦчЧшШщЩъЪыЫьЬэЭюЮяЯәӘғҒқҚңҢөӨұҰүҮһҺіІўЎҳҲa-zA-Z';

/** As keyboards write it, each in its own way. */
const APOSTROPHES = "'`´ʹʻʼʽ‘’‛′";

/**
 * As passports write names: in Russian, Kazakh, Uzbek or Latin letters, and in several words. Phones put a space after a
 * word that they know.
 */
export const NAME_VALIDATION_REGEX = new RegExp(`^[${LETTERS}${APOSTROPHES}-][${LETTERS}${APOSTROPHES} -]*$`);

/** Without spaces. It is sent in capitals. */
export const PASSPORT_VALIDATION_REGEX = /^[A-Za-z0-9]+$/;
