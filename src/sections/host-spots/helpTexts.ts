// What the labels of a spot's answers explain when they are pressed.

const OWN_GUESTS =
  'For safety, only the people and dogs included in guest bookings can be in the spot during guest visits. This section refers to how often a guest will be able to see or hear from the spot during their visits';

export const DOGS_AUDIBLE = `${OWN_GUESTS} your dogs, neighbor dogs or passing dogs. Many guest dogs are sensitive to other dogs so the guests prefer to not see or hear other dogs during their visits. Your dogs should be inside your home or away from the spot during visits.`;

export const ANIMALS_AUDIBLE = `${OWN_GUESTS} other domestic animals on the property, neighboring properties or passing by. Examples of common domestic animals include cats, chickens and horses. Other domestic animals near the spot need to be separated by a secure enclosure, because guest dogs could behave unpredictably around other domestic animals.`;

export const PEOPLE_AUDIBLE = `${OWN_GUESTS} other people on the property, neighboring properties or passing by. Many guest dogs are sensitive to other people so the guests prefer to not see or hear other people during their visits.`;
