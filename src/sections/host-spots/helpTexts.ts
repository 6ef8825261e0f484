// What the labels of a spot's answers explain when they are pressed.

const OWN_GUESTS =
  'For safety, only the people and dogs included in guest bookings can be in the spot during guest visits. This section refers to how often a guest will be able to see or hear from the spot during their visits';

/**
 * The shared opening stops in mid-sentence after "during their visits", so the text added here has
 * to carry on in lower case with what is seen or heard.
 */
export const DOGS_AUDIBLE = `${OWN_GUESTS} your dogs, neighbor dogs or passing dogs. Many guest dogs are sensitive to other dogs so the guests prefer to not see or hear other dogs during their visits. Your dogs should be inside your home or away from the spot during visits.`;

/**
 * Carries on the same sentence, so a change to the opening must still read well before "other
 * domestic animals".
 */
export const ANIMALS_AUDIBLE = `${OWN_GUESTS} other domestic animals on the property, neighboring properties or passing by. Examples of common domestic animals include cats, chickens and horses. Other domestic animals near the spot need to be separated by a secure enclosure, because guest dogs could behave unpredictably around other domestic animals.`;

/**
 * The third text built on that opening; rewording it changes the dogs', animals' and people's help
 * at once.
 */
export const PEOPLE_AUDIBLE = `${OWN_GUESTS} other people on the property, neighboring properties or passing by. Many guest dogs are sensitive to other people so the guests prefer to not see or hear other people during their visits.`;

/**
 * Stands by itself without the shared opening. The two line breaks leave an empty line between its
 * paragraphs.
 */
export const DOGS_DETAIL =
  'Many guest dogs are sensitive and prefer dogs to not be audible or visible during visits.\n\nHelp folks know in advance if resident dogs, neighbor dogs, or dog foot traffic might be audible or visible within 50 ft of spot during visits.';

export const ACCESS =
  'Parking information, spot entrance location, access code (if any), where the garbage is for waste bags. Any special considerations - directions if online maps are inaccurate, special access needs.';

/**
 * Given to the "Potential hazards" answer of the details form as its help, again as two
 * paragraphs.
 */
export const HAZARD_TEXT =
  'Hazards could be anything from uneven ground to wood piles, wildlife to blackberry bushes.\n\nInclude even the smallest things that could be hazardous to a guest or their dog.';

/**
 * Worded as a question to the host, unlike the explanations above.
 */
export const PRIVATE_ENTRY_TEXT =
  'If desired, can a guest and their dog easily enter or exit the spot without encountering dogs, people or animals?';
