import { Button } from '@/ui/buttons/Button';
import { RegularP } from '@/ui/text/variants';
import { MembershipCard } from './MembershipCard';

/** For guests who pay for something else, but not for the plan. */
export const FennEmptyPassCard = ({ openLearnMore }: { openLearnMore: () => void }) => (
  <MembershipCard>
    <RegularP align="center">You are not a member yet.</RegularP>
    <Button title="Learn more" onPress={openLearnMore} />
  </MembershipCard>
);
