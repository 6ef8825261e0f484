/*
 * Draws the optional questions of the profile form: gender, race and birth date. Answers are not
 * kept here; each one goes to `change` as a partial form holding a single field, and comes back
 * through `form`. The only state of its own is whether the date picker is open.
 */
import { useState } from 'react';
import { dayjs } from '@/data/rules/dayjs';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { SelectTimeModal } from '@/ui/calendars/SelectTimeModal';
import { DateField } from '@/ui/fields/DateField';
import { Labeled } from '@/ui/fields/Labeled';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { RegularS1, SemiBoldM2 } from '@/ui/text/variants';
import { PrivacyNote } from './PrivacyNote';
import { hasBirthDate } from './profileForm';
import type { Profile } from './useProfile';

/**
 * Turns each label into an item whose value is the label itself: 'Male' becomes { label: 'Male',
 * value: 'Male' }.
 */
const options = (...labels: string[]) => labels.map((label) => ({ label, value: label }));

/**
 * These words are also what the form stores, so rewording one changes what is saved, and an answer
 * stored under the old wording no longer equals any item.
 */
const GENDERS = options('Female', 'Male', 'Other');
const RACES = options(
  'American Indian or Alaska Native',
  'Black or African American',
  'Asian',
  'Hispanic or Latino',
  'Native Hawaiian or Other Pacific Islander',
  'White',
  'Other',
);

/** What nobody has to answer. */
export const VoluntaryFields = ({ form, change }: Pick<Profile, 'form' | 'change'>) => {
  const [isPickingDate, setIsPickingDate] = useState(false);
  return (
    <>
      <SemiBoldM2 role="heading">Voluntary information</SemiBoldM2>
      <PrivacyNote icon={<Icons.InfoCircleIcon size={20} color={Palette.deepGray} />}>
        <RegularS1>
          This information is collected for internal anti-discrimination purposes only and will never be
          shared with anyone.
        </RegularS1>
      </PrivacyNote>
      <LabeledSelect
        label="Your gender"
        items={GENDERS}
        placeholder="Not selected"
        value={form.gender}
        onChange={(gender) => change({ gender })}
      />
      <LabeledSelect
        label="Your race"
        items={RACES}
        placeholder="Not selected"
        value={form.race}
        onChange={(race) => change({ race })}
      />
      <Labeled label="Your birthdate">
        <DateField
          iconSize={24}
          placeHolder="MM/DD/YYYY"
          value={hasBirthDate(form) ? form.birthDate.format('MM/DD/YYYY') : undefined}
          onPress={() => setIsPickingDate(true)}
        />
      </Labeled>
      {isPickingDate && (
        <SelectTimeModal
          present
          mode="date"
          title=""
          buttonTitle="Save"
          time={form.birthDate}
          maximumDate={dayjs().toDate()}
          onApplyPress={(birthDate) => change({ birthDate })}
          onClose={() => setIsPickingDate(false)}
        />
      )}
    </>
  );
};
