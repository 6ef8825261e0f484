/*
 * Lets a member pick another tier, or renew, in a sheet whose price, button and fine print follow
 * the selected plan. offeredPlans gives the choices, priceLines and changeTexts the wording, and
 * useTierChange sends the request. The changed membership comes back through `pick` to onSuccess,
 * while onClose is for the end of the sheet. During the request the select is disabled and the
 * button to keep the tier is hidden.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PRIVACY_POLICY_URL, TERMS_SERVICE_URL } from '@/data/client/externalPages';
import { openOutside } from '@/data/device/openOutside';
import type { Membership } from '@/data/operations/memberships/memberships';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { useTestGroupsContext } from '@/data/test-groups/TestGroupsProvider';
import { usePick } from '@/flows/picker-modals/usePick';
import { Button } from '@/ui/buttons/Button';
import { WideButton } from '@/ui/buttons/WideButton';
import { LabeledSelect } from '@/ui/pickers/LabeledSelect';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { BoldP, RegularP, RegularS1, RegularS2, SemiBoldM1 } from '@/ui/text/variants';
import { isRenewalOff, isTrial } from '../plans';
import { TermsLink } from '../TermsLink';
import { changeTexts, offeredPlans, priceLines } from './tierChange';
import { useTierChange } from './useTierChange';

interface RoamcardEditModalProps {
  membership: Membership;
  /** The tier to start from, in place of the member's own. */
  selectedType?: RoamcardPlan;
  onSuccess?: (membership: Membership) => void;
  /** The sheet has gone. */
  onClose: () => void;
}

/**
 * Returns a handler instead of opening the page, so calling it during a render opens nothing.
 */
const openPage = (url: string) => () => {
  openOutside(url);
};

/**
 * `lead` is the part that depends on the change; the rest is the same for each plan. The explicit
 * blanks are needed because JSX drops white space at line ends.
 */
const LegalText = ({ lead }: { lead: string }) => (
  <RegularS2>
    {lead} Charges will be made to your payment method on file until you cancel your membership. You can
    cancel your membership and stop future charges at any time through your online account. If you cancel your
    membership, all of your remaining credits will expire at the end of the current billing period. You also
    agree to the{' '}
    <TermsLink title="Fennock Membership Privacy Policy" onPress={openPage(PRIVACY_POLICY_URL)} /> and{' '}
    <TermsLink title="Terms" onPress={openPage(TERMS_SERVICE_URL)} />, which include an agreement to resolve
    disputes by binding arbitration and a class action waiver.
  </RegularS2>
);

/** Changes a member's tier, or turns the renewal on again. */
export const RoamcardEditModal = ({
  membership: known,
  selectedType,
  onSuccess,
  onClose,
}: RoamcardEditModalProps) => {
  // With the answer to the change the record is the new membership's, while the sheet still tells of the change.
  const [membership] = useState(known);
  // A missing provider, missing groups and an unset group all count as false.
  const basicOption = Boolean(useTestGroupsContext()?.testGroups?.appBasicOptionMobile);
  // Built from the tier the sheet was opened with and not from the `tier` state, so the choices
  // don't shift while the member tries them out.
  const plans = offeredPlans(membership, selectedType?.type ?? membership.roamcardType, basicOption);
  // The prop gives only the first value; a new `selectedType` wouldn't move a sheet that is
  // already mounted. RoamcardSelectTierScreen mounts a new one for each opening.
  const [tier, setTier] = useState(selectedType?.type ?? membership.roamcardType);
  // A tier that isn't among the offered plans falls back to the first of them, and the `!` relies
  // on that list having one. The select, the prices and the request all use `plan` and not `tier`,
  // so the member is sent the same plan that is shown.
  const plan = plans.find(({ type }) => type === tier) ?? plans[0]!;
  const { pick, sheet } = usePick((changed: Membership) => onSuccess?.(changed), onClose);
  const trial = isTrial(membership);
  // Someone trying out Bronze sees '$0 for 7-days' with '$20 / month' as what comes later; a
  // yearly Gold upgrade shows '$1,152 / year' with the monthly share as a note.
  const { price, later, notes } = priceLines(membership, plan, trial);
  // The price is handed over only while the sheet is present, just as the sign-up hands over its
  // total only while the confirmation is open.
  const { updateSubscription, busy, disabled } = useTierChange(
    membership,
    sheet.present ? price : undefined,
    pick,
  );
  // Undefined where there is nothing to change, as for the member's own tier during a trial. The
  // button and the fine print then disappear, and the price stays.
  const texts = changeTexts(membership, plan, trial);

  return (
    <CommonModal
      {...sheet}
      busy={busy}
      title={isRenewalOff(membership) ? 'Renew my membership' : 'Change Membership Tier'}
    >
      <ModalBody>
        <View style={styles.body}>
          <LabeledSelect
            label="Tier"
            items={plans.map(({ type, title }) => ({
              value: type,
              label: trial && type === membership.roamcardType ? `${title} free trial` : title,
            }))}
            value={plan.type}
            disabled={busy}
            onChange={(type) => type && setTier(type)}
          />
          <View style={styles.price}>
            <SemiBoldM1>{price}</SemiBoldM1>
            {later && (
              <RegularP>
                then <BoldP>{later[0]}</BoldP>
                {later[1]}
              </RegularP>
            )}
            {notes?.map((note) => (
              <RegularS1 key={note} color="mediumGray">
                {note}
              </RegularS1>
            ))}
          </View>
          {texts && (
            <Button
              title={texts.button}
              loading={busy}
              disabled={disabled}
              onPress={() => void updateSubscription(plan)}
            />
          )}
          {texts?.keep && !busy && <WideButton title={texts.keep} onPress={sheet.onClose} />}
          {texts?.renewal && <RegularS2>{texts.renewal}</RegularS2>}
          {texts?.lead && <LegalText lead={texts.lead} />}
        </View>
      </ModalBody>
    </CommonModal>
  );
};

const styles = StyleSheet.create({
  body: { gap: 16 },
  price: { alignItems: 'center', gap: 4 },
});
