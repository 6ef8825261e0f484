export const capitalizeFirstLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** An answer's code as a sentence: "SAW_AND_HEARD" gives "Saw and heard". */
export const formatRecommendation = (code: string) =>
  capitalizeFirstLetter(code.replaceAll('_', ' ').toLowerCase());
