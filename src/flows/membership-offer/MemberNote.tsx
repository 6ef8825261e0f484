/*
 * Tells a member that this spot gives them additional discounts, and leaves what "Done" does to
 * the caller.
 */
import { Button } from '@/ui/buttons/Button';
import { RegularS1, SemiBoldP } from '@/ui/text/variants';

export const MemberNote = ({ onDonePress }: { onDonePress: () => void }) => (
  <>
    <SemiBoldP align="center" margin={{ top: 16 }}>
      You are a member!
    </SemiBoldP>
    <RegularS1 align="center" margin={{ top: 8, bottom: 24 }}>
      This spot offers additional discounts.
    </RegularS1>
    <Button title="Done" onPress={onDonePress} />
  </>
);
