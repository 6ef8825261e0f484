/*
 * Asks for two confirmations, vaccinated dogs and the terms, and stores them with the user before
 * an invitation is accepted. The boxes are a local draft until "Continue" saves both in one
 * update. After that the sheet closes, and `accept` runs only when it has finished hiding. Closing
 * it in another way saves nothing and accepts nothing.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { INCLUSION_POLICY_URL, TERMS_SERVICE_URL, WAIVER_RELEASE_URL } from '@/data/client/externalPages';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { openOutside } from '@/data/device/openOutside';
import { type CurrentUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { Button } from '@/ui/buttons/Button';
import { CheckBox } from '@/ui/fields/CheckBox';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { useAfterHide } from '@/ui/sheet/useAfterHide';
import { MediumP, RegularP } from '@/ui/text/variants';

interface TermsVaccinationModalProps {
  /**
   * Owned by the parent: the sheet can only ask to be closed, through `closeModal`.
   */
  present: boolean;
  user: CurrentUser;
  closeModal: () => void;
  /** Runs when both are confirmed and the sheet has gone. */
  accept: () => void;
}

/**
 * Called as a plain function inside a sentence, so the link is text nested in text and wraps along
 * with it.
 */
const page = (title: string, url: string) => (
  <MediumP color="primaryGreen500" onPress={() => openOutside(url)}>
    {title}
  </MediumP>
);

/** What somebody confirms once before joining a visit. */
export const TermsVaccinationModal = ({ present, user, closeModal, accept }: TermsVaccinationModalProps) => {
  // What was confirmed earlier starts out ticked. Both are read from `user` on the first render
  // only, so a later change of the user doesn't overwrite the guest's ticks.
  const [vaccinated, setVaccinated] = useState(!!user.vaccinated);
  const [tosAgree, setTosAgree] = useState(!!user.tosAgree);
  const { updateUser } = useUpdateUser();
  const { busy, run } = useOneAtATime();
  const { afterHide, onModalHide } = useAfterHide();

  const save = () =>
    void run(async () => {
      // Awaited before the rest: if the update is rejected, the sheet stays open and the
      // invitation isn't accepted without stored confirmations.
      await updateUser({ variables: { id: user.id, vaccinated, tosAgree } });
      // Registered before closing, so that it is already waiting when `onModalHide` fires.
      afterHide(accept);
      closeModal();
    });

  return (
    <CommonModal
      title="Please confirm the following"
      present={present}
      onClose={closeModal}
      onModalHide={onModalHide}
      busy={busy}
    >
      <ModalBody>
        <View style={styles.body}>
          <Statement label="My dogs are vaccinated" checked={vaccinated} onChecked={setVaccinated}>
            All dogs I’m bringing are up to date on DHPP and rabies vaccines (or have current titers) and
            current on flea / parasite medication. I agree to provide proof of vaccinations when requested by
            Fennock.
          </Statement>
          <Statement label="I agree to the terms" checked={tosAgree} onChecked={setTosAgree}>
            I agree to Fennock’s {page('Inclusion Policy', INCLUSION_POLICY_URL)},{' '}
            {page('Waiver and Release', WAIVER_RELEASE_URL)} and {page('Terms of Service', TERMS_SERVICE_URL)}
            .
          </Statement>
          <Button title="Continue" loading={busy} disabled={!vaccinated || !tosAgree} onPress={save} />
        </View>
      </ModalBody>
    </CommonModal>
  );
};

interface StatementProps {
  label: string;
  checked: boolean;
  onChecked: (checked: boolean) => void;
  children: ReactNode;
}

/**
 * The text beside the box isn't tied to it, so `label` gives screen readers a short name for the
 * box.
 */
const Statement = ({ label, checked, onChecked, children }: StatementProps) => (
  <View style={styles.statement}>
    <CheckBox aria-label={label} checked={checked} onChecked={onChecked} />
    <RegularP flex={1}>{children}</RegularP>
  </View>
);

const styles = StyleSheet.create({
  body: { gap: 24 },
  statement: { flexDirection: 'row', gap: 12 },
});
