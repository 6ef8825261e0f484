/*
 * Lists the checks a person has passed, under a heading that says whose they are. The flags of the
 * record become lines of text, and without a line the whole box is left out. The heading depends
 * on the signed-in viewer, whose id is compared with that of the record.
 */
import { StyleSheet, View } from 'react-native';
import { useUserId } from '@/data/operations/people/currentUser';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Row } from '@/ui/layout/Row';
import { getMarginStyle, type Margin } from '@/ui/styles/margins';
import { MediumP, RegularP } from '@/ui/text/variants';

interface UserVerifiedInfoProps {
  userInfo?: {
    id?: string | null;
    firstname?: string | null;
    stripeVerified?: boolean | null;
    emailVerified?: boolean | null;
    phoneNumberVerified?: boolean | null;
  } | null;
  /**
   * A given margin replaces the default as a whole; the two aren't merged.
   */
  margin?: Margin;
}

/** What Fennock has verified about a person. */
export const UserVerifiedInfo = ({ userInfo, margin = { bottom: 32 } }: UserVerifiedInfoProps) => {
  const { userId } = useUserId();
  const { id, firstname, stripeVerified, emailVerified, phoneNumberVerified } = userInfo ?? {};
  // The order here is the order on screen. Each text occurs once, which lets it serve as the React
  // key below.
  const verified = [
    ...(stripeVerified ? ['Identity'] : []),
    ...(emailVerified ? ['Email address'] : []),
    ...(phoneNumberVerified ? ['Phone number'] : []),
  ];
  // Has to stay below the `useUserId` call, since hooks must run on every render. It also covers a
  // missing `userInfo`, whose flags are all undefined.
  if (!verified.length) return null;

  // A viewer who isn't signed in has no id, and neither do some records.
  const isOwn = !!id && id === userId;
  // Gives "Your verified information" or "Gina's verified information". Without a first name it is
  // empty, and the heading becomes "Verified information".
  const owner = isOwn ? 'Your' : firstname && `${firstname}'s`;
  return (
    <View style={[styles.box, getMarginStyle(margin)]}>
      <MediumP color="alertSuccess700">{owner ? `${owner} verified` : 'Verified'} information</MediumP>
      {verified.map((line) => (
        <Row key={line} style={styles.line}>
          <Icons.CheckShieldIcon size={12} />
          <RegularP>{line}</RegularP>
        </Row>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 12, backgroundColor: Palette.honeyDew },
  line: { gap: 8, marginTop: 8 },
});
