/** The search ignores punctuation marks and symbols, except "-" and apostrophes. */
const SIGNS = /[!-&(-,./:-@[-_{-~\u00a1-\u00bf\u2010-\u2017\u201a-\u205e\u3000-\u303f]/g;
const APOSTROPHES = /['`\u02bb\u02bc\u2018\u2019]/g;

/**
 * Returns a pattern that finds the text in titles of markets, in upper and lower case. Ignores characters such as "?"
 * and "+". If the text contains nothing else, every title matches.
 */
export const regExpSearchString = (text: string): RegExp =>
  new RegExp(text.replace(SIGNS, '').replace(APOSTROPHES, "['`\u02bb\u02bc\u2018\u2019]"), 'i');

/**
 * Splits a name into normal text (even positions) and templates such as "{$competitor1}" (odd positions). The search
 * skips templates, because users see other text instead.
 */
const splitAtTemplates = (name: string) => name.split(/(\{\$.*\})/);

export const doesStringMatchSearchRegExp = (name: string, searched: RegExp): boolean =>
  splitAtTemplates(name).some((piece, index) => index % 2 === 0 && searched.test(piece));

/**
 * Returns a function that marks the searched text in a name, as in "Total <span>goals</span>". If the name contains the
 * text twice, only the first place is marked.
 */
export const searchRegExpReplaceFunc = (searched: RegExp) => (name: string) => {
  const pieces = splitAtTemplates(name);
  const found = pieces.findIndex((piece, index) => index % 2 === 0 && searched.test(piece));
  return pieces
    .map((piece, index) =>
      index === found ? piece.replace(searched, (match) => match && `<span>${match}</span>`) : piece,
    )
    .join('');
};
