/*
 * Lets a host write or change the public comment on a guest, with the guest and the given stars
 * shown above the field. The text lives here until it is saved. Saving itself belongs to the
 * opener, whose `onDonePress` comes with the route params and is awaited before the page is left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalParams } from '@/app/routes/modals';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { BasicScreenModal, ScreenModalBody } from '@/flows/modal-screens/BasicScreenModal';
import { useLeave } from '@/flows/navigation/useLeave';
import { StarLine } from '@/ui/badges/StarLine';
import { Button } from '@/ui/buttons/Button';
import { Field } from '@/ui/fields/Field';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Row } from '@/ui/layout/Row';
import { MediumP, RegularP, SemiBoldP } from '@/ui/text/variants';

/** Takes the host's public comment on a guest. */
export const GuestReviewScreen = ({
  route,
  navigation,
}: GuestScreenProps<'GuestReviewComment', ModalParams>) => {
  const { stars, comment, onDonePress, user } = route.params;
  // The saved comment is just the starting value, so a later change of the params doesn't
  // overwrite what the host is typing.
  const [text, setText] = useState(comment ?? '');
  const leave = useLeave(navigation);
  const { busy, run } = useOneAtATime();

  const save = () =>
    void run(async () => {
      // Blanks at both ends are cut off before saving. If saving fails, `leave` isn't reached, and
      // the page stays open with the text still in the field.
      await onDonePress(text.trim());
      leave();
    });
  // Goes back without calling `onDonePress`, so typed text is dropped and the stars stay as they
  // are.
  const skip = (
    <Row self="center" hitSlop={12} onPress={() => navigation.goBack()}>
      <MediumP color="primaryGreen500">Skip</MediumP>
    </Row>
  );
  // Both titles follow the comment that was passed in, not the text in the field, so they don't
  // change while the host types. Skip is offered with five stars; with 4, for example, there is no
  // such button.
  return (
    <BasicScreenModal
      title={comment ? 'Edit comment' : 'Add comment'}
      rightButton={stars === 5 ? skip : undefined}
    >
      <ScreenModalBody>
        <View style={styles.body}>
          <Row self="stretch" style={styles.guest}>
            <UserAvatar size={32} url={user?.avatar} />
            <SemiBoldP flex={1} numberOfLines={1}>
              {user?.nameAndInitial}
            </SemiBoldP>
          </Row>
          <StarLine rating={stars} size={20} />
          <View>
            <SemiBoldP>{comment ? 'Edit public comment' : 'Add a public comment'}</SemiBoldP>
            <RegularP color="mediumGray">It will be visible in this person’s profile</RegularP>
          </View>
          <Field
            aria-label="Public comment"
            value={text}
            onChangeText={setText}
            multiline
            autoFocus
            style={styles.field}
          />
          <Button title="Save comment" loading={busy} onPress={save} />
        </View>
      </ScreenModalBody>
    </BasicScreenModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  guest: { gap: 12 },
  field: { height: 100 },
});
