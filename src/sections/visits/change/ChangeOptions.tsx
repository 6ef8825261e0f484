/*
 * Shows two foldable parts below the price: the note to the host and the list of extras. Whether a
 * part is open is local state, while the note and the ticked extras live in the shared `change`,
 * so folding a part loses nothing. Without extras to choose from, that part and its divider are
 * left out.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { ExtraListItem } from '@/sections/booking/ExtraListItem';
import { TitleChevronLine } from '@/sections/booking/TitleChevronLine';
import { Field } from '@/ui/fields/Field';
import { Divider } from '@/ui/layout/Divider';
import { useShowLocked } from './useShowLocked';
import type { VisitChange } from './useVisitChange';

/** The note and the extras of a booked visit. Both are closed at first. */
export const ChangeOptions = ({ change }: { change: VisitChange }) => {
  const { note, setNote, extras } = change;
  const [noteOpen, setNoteOpen] = useState(false);
  const [extrasOpen, setExtrasOpen] = useState(false);
  // Given as `onCheckPress` to locked extras alone: these are disabled, and a press on one
  // explains why instead of toggling it.
  const showLocked = useShowLocked();

  return (
    <>
      <TitleChevronLine title="Add brief note to the host" status={noteOpen} setStatus={setNoteOpen} />
      {noteOpen && <Field aria-label="Note to the host" multiline value={note} onChangeText={setNote} />}
      {extras.length > 0 && (
        <>
          <Divider />
          <TitleChevronLine
            title="Extras"
            status={extrasOpen}
            setStatus={(open) => {
              // The note field above may still have the focus, and its keyboard would take up the
              // room in which the extras unfold.
              Keyboard.dismiss();
              setExtrasOpen(open);
            }}
          />
          {extrasOpen && (
            <View>
              {extras.map((extra) => (
                <ExtraListItem
                  key={extra.id}
                  item={extra}
                  checked={change.extraIds.includes(extra.id)}
                  onChecked={change.toggleExtra}
                  disabled={change.isLocked(extra.id)}
                  onCheckPress={change.isLocked(extra.id) ? showLocked : undefined}
                />
              ))}
            </View>
          )}
        </>
      )}
      <Divider />
    </>
  );
};
