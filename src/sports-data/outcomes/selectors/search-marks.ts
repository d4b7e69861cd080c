/** What no name is searched for: signs of all kinds, but neither letters of any language nor "-" and apostrophes. */
const SIGNS = /[!-&(-,./:-@[-_{-~\u00a1-\u00bf\u2010-\u2017\u201a-\u205e\u3000-\u303f]/g;
const APOSTROPHES = /['`\u02bb\u02bc\u2018\u2019]/g;

/** Finds the text anywhere, whatever the case. Of a text of mere signs nothing is left, which every name matches. */
export const regExpSearchString = (text: string): RegExp =>
  new RegExp(text.replace(SIGNS, '').replace(APOSTROPHES, "['`\u02bb\u02bc\u2018\u2019]"), 'i');

/** A name in pieces: those at odd places are name templates, whose text nobody sees. */
const splitAtTemplates = (name: string) => name.split(/(\{\$.*\})/);

export const doesStringMatchSearchRegExp = (name: string, searched: RegExp): boolean =>
  splitAtTemplates(name).some((piece, place) => place % 2 === 0 && searched.test(piece));

/** Puts the first match between "<span>" and "</span>". */
export const searchRegExpReplaceFunc = (searched: RegExp) => (name: string) => {
  const pieces = splitAtTemplates(name);
  const found = pieces.findIndex((piece, place) => place % 2 === 0 && searched.test(piece));
  return pieces
    .map((piece, place) =>
      place === found ? piece.replace(searched, (match) => match && `<span>${match}</span>`) : piece,
    )
    .join('');
};
