/*
 * Draws the small marks side by side with fixed props, so that their variants can be compared by
 * eye. Groups follow one another under titles: coloured icons by name with one at another size,
 * badges laid over a grey box, then bullets, chips, check marks and dashed text. The one piece of
 * state belongs to the header above them, which its own close button hides.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseHeader } from '@/flows/headers/CloseHeader';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { Badge } from '@/ui/marks/Badge';
import { Bullet } from '@/ui/marks/Bullet';
import { CheckMarkText } from '@/ui/marks/CheckMarkText';
import { Chip } from '@/ui/marks/Chip';
import { ColoredIcon } from '@/ui/marks/ColoredIcon';
import { DashedText } from '@/ui/marks/DashedText';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

/**
 * A handler without effect for the wide badge. The narrow badge is given no handler at all, so
 * both cases are on the page.
 */
const nothing = () => undefined;

/** The kit's small marks in their states. */
export const Page = () => {
  // Pressing close sets this to false and nothing here sets it back, so the header returns only
  // when the page is mounted anew.
  const [shown, setShown] = useState(true);
  return (
    <ScrollView>
      <CloseHeader show={shown} onClosePress={() => setShown(false)} />
      <View style={styles.page}>
        <SemiBoldM2>ColoredIcon</SemiBoldM2>
        <Row wrap style={styles.row}>
          <ColoredIcon name="ShieldWarning" />
          <ColoredIcon name="NoDog" />
          <ColoredIcon name="Clean" />
          <ColoredIcon name="Locker" />
          <ColoredIcon name="DogLeash" />
          <ColoredIcon name="ShieldCheck" />
          <ColoredIcon name="ClockCircle" />
          <ColoredIcon name="DogPoopClean" />
          <ColoredIcon name="TaskListPin" />
          <ColoredIcon name="ToiletSign" />
          <ColoredIcon name="DogLeash" size={48} />
        </Row>

        <SemiBoldM2>Badge: wide, narrow</SemiBoldM2>
        <View style={styles.picture}>
          <Badge text="members only" onPress={nothing} />
          <Badge text="new photo" narrow position={{ bottom: 16, right: 8 }} />
        </View>

        <SemiBoldM2>Bullet, Chip, CheckMarkText, DashedText</SemiBoldM2>
        <RegularP>
          <Bullet />A line of a list
        </RegularP>
        <Row style={styles.row}>
          <Chip text="Active" />
          <Chip text="Pending" backgroundColor="mediumGray" />
          <Chip text="Verified" leftIcon={<Icons.CheckIcon size={16} color="white" />} />
        </Row>
        <CheckMarkText text="One plain line" iconColor="primaryGreen500" />
        <CheckMarkText text="A text that is too long for one line goes on under its beginning, not under the mark" />
        <DashedText style={styles.start}>
          <RegularP>Member discount</RegularP>
        </DashedText>
      </View>
    </ScrollView>
  );
};

/**
 * `picture` has no content that is sure to give it a size, so its height is set by hand. `start`
 * is needed because a column stretches its children by default, and `DashedText` would otherwise
 * be as wide as the page.
 */
const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  row: { gap: 12 },
  picture: { height: 100, backgroundColor: '#ccc' },
  start: { alignSelf: 'flex-start' },
});
