/*
 * Lays out the membership terms in a short or a long version, with the wording taken from
 * shortTerms or longTerms for the chosen plan and trial. The links to the privacy policy and the
 * terms are built once and set into the sentences of either version.
 */
import { StyleSheet, View } from 'react-native';
import type { RoamcardPlan } from '@/data/rules/memberships/membershipPlans';
import { RegularS2, SemiBoldS2 } from '@/ui/text/variants';
import { longTerms, shortTerms } from './terms';
import { TermsLink } from './TermsLink';

interface RoamcardFineprintProps {
  selectedType: RoamcardPlan;
  checkoutFreeTrial: boolean;
  openPrivacyPolicy: () => void;
  openTermsService: () => void;
  shortVersion?: boolean;
}

const Title = () => <SemiBoldS2>Membership Terms:</SemiBoldS2>;

/** What a guest agrees to who starts a membership. */
export const RoamcardFineprint = ({
  selectedType,
  checkoutFreeTrial,
  openPrivacyPolicy,
  openTermsService,
  shortVersion,
}: RoamcardFineprintProps) => {
  // These are text elements, so they flow within the sentence around them and wrap with it.
  const privacy = <TermsLink title="Fennock Membership Privacy Policy" onPress={openPrivacyPolicy} />;
  const service = <TermsLink title="Terms" onPress={openTermsService} />;

  if (shortVersion) {
    // JSX drops the line break after an expression, so a space before the next sentence has to
    // come from the end of the inserted text. The same holds for period and for charge + cancel
    // below.
    return (
      <View style={styles.blocks}>
        <Title />
        <RegularS2>
          {shortTerms(selectedType, checkoutFreeTrial)}
          By starting membership, you agree to the {privacy} and {service}.
        </RegularS2>
      </View>
    );
  }
  const { period, charge, cancel } = longTerms(selectedType, checkoutFreeTrial);
  return (
    <View style={styles.blocks}>
      <RegularS2>
        {period}
        See {service} for details.
      </RegularS2>
      <Title />
      <RegularS2>
        {charge + cancel}
        {privacy} and {service}, which include an agreement to resolve disputes by binding arbitration and a
        class action waiver.
      </RegularS2>
    </View>
  );
};

const styles = StyleSheet.create({
  blocks: { gap: 8 },
});
