/**
 * Texts and drawings take their place as on phones: a text keeps its width unless its style lets it shrink, a word that
 * is too long for its place breaks, and a drawing stays as large as it is beside any text.
 */
const style = document.createElement('style');
style.textContent = `
  :where([dir='auto']) { flex-shrink: 0; max-width: 100% }
  :where(svg) { flex-shrink: 0 }
  [dir='auto'], [dir='auto'] span { overflow-wrap: anywhere }
`;
document.head.append(style);
