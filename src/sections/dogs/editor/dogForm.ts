import type { DogRecord } from '@/data/operations/dogs/dogs';
import { type Dayjs, dayjs } from '@/data/rules/dayjs';
import { readDecimal } from '@/data/rules/decimals';
import { wallClockOf } from '@/data/rules/zonedDate';

/** The day that a stored date names, wherever the device is. */
const dayOf = (date: string | null | undefined) => (date ? dayjs(date.slice(0, 10)) : null);

/** The same day for the server, whatever the device's time zone. */
const sentDay = (day: Dayjs | null) => day && wallClockOf(day).toISOString();

/** What the editor shows of a dog and changes. */
export const dogForm = (dog: DogRecord) => ({
  name: dog.name ?? '',
  about: dog.about ?? '',
  gender: dog.gender ?? null,
  birthAt: dayOf(dog.birthAt),
  breeds: dog.breeds ?? [],
  weight: String(dog.weight ?? ''),
  neutered: dog.neutered ?? null,
  energyLevel: dog.energyLevel ?? null,
  trainingLevel: dog.trainingLevel ?? null,
  socializationLevel: dog.socializationLevel ?? null,
  favoriteActivities: dog.favoriteActivities ?? [],
  playstyleComment: dog.playstyleComment ?? '',
  reactiveComment: dog.reactiveComment ?? '',
  hideFromPlaymates: dog.hideFromPlaymates,
  currentlyFleaPreventative: dog.currentlyFleaPreventative ?? null,
  rabiesNextDueAt: dayOf(dog.rabiesNextDueAt),
  dhppNextDueAt: dayOf(dog.dhppNextDueAt),
  bordatellaNextDueAt: dayOf(dog.bordatellaNextDueAt),
  leptospirosisNextDueAt: dayOf(dog.leptospirosisNextDueAt),
});

export type DogForm = ReturnType<typeof dogForm>;

/** New values, or how to make them of those that the form has by then. */
export type DogFormChange = Partial<DogForm> | ((form: DogForm) => Partial<DogForm>);

export type DogDate =
  'birthAt' | 'rabiesNextDueAt' | 'dhppNextDueAt' | 'bordatellaNextDueAt' | 'leptospirosisNextDueAt';

export const dogChanges = (id: string, form: DogForm) => ({
  ...form,
  id,
  weight: readDecimal(form.weight.trim() || '0'),
  birthAt: sentDay(form.birthAt),
  rabiesNextDueAt: sentDay(form.rabiesNextDueAt),
  dhppNextDueAt: sentDay(form.dhppNextDueAt),
  bordatellaNextDueAt: sentDay(form.bordatellaNextDueAt),
  leptospirosisNextDueAt: sentDay(form.leptospirosisNextDueAt),
});
