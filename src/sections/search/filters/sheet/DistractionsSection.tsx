/*
 * Shows one row to tick for each kind of distraction, and an info button that opens an
 * explanation. The ticks belong to the sheet's filter, and just the state of the explanation is
 * kept here.
 */
import { useState } from 'react';
import { Icons } from '@/icons/Icons';
import { IconButton } from '@/ui/buttons/IconButton';
import { BoldItalicP } from '@/ui/text/variants';
import { DistractionsModal } from './DistractionsModal';
import { CheckRow } from './filterRows';
import { FilterSection } from './FilterSection';
import type { FilterSheet } from './useFilterSheet';

/**
 * `name` is the key in the search record, and `as const` keeps it a literal type instead of any
 * string.
 */
const DISTRACTIONS = [
  { name: 'dogsPresent', who: 'dogs', Icon: Icons.DogOutlineIcon },
  { name: 'domesticAnimalsPresent', who: 'domestic animals', Icon: Icons.ChickenIcon },
  { name: 'peoplePresent', who: 'people', Icon: Icons.PeopleIcon },
] as const;

const TITLE = 'Distractions';

export const DistractionsSection = ({ sheet }: { sheet: FilterSheet }) => {
  const [isExplained, setIsExplained] = useState(false);
  const info = (
    <IconButton aria-label="About distractions" onPress={() => setIsExplained(true)}>
      <Icons.InfoCircleIcon size={24} />
    </IconButton>
  );
  // The label repeats the sentence as a plain string, since the visible text contains an element
  // for its italics. A row is ticked when its key exists, whatever the value, so unticking has to
  // remove the key.
  return (
    <FilterSection title={TITLE} info={info}>
      {DISTRACTIONS.map(({ name, who, Icon }) => (
        <CheckRow
          key={name}
          Icon={Icon}
          label={`Fewer other ${who} seen/heard from the spot.`}
          text={
            <>
              Fewer other {who} seen/heard <BoldItalicP>from</BoldItalicP> the spot.
            </>
          }
          checked={name in sheet.filter}
          onChecked={(checked) => sheet.toggleAudibleFiler(name, checked)}
        />
      ))}
      <DistractionsModal title={TITLE} present={isExplained} onClose={() => setIsExplained(false)} />
    </FilterSection>
  );
};
