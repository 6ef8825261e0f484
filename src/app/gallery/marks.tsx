import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Row } from '@/ui/layout/Row';
import { Badge } from '@/ui/marks/Badge';
import { Bullet } from '@/ui/marks/Bullet';
import { ButtonWithIcon } from '@/ui/marks/ButtonWithIcon';
import { CheckBox } from '@/ui/marks/CheckBox';
import { CheckMarkText } from '@/ui/marks/CheckMarkText';
import { Chip } from '@/ui/marks/Chip';
import { CloseHeader } from '@/ui/marks/CloseHeader';
import { ColoredIcon } from '@/ui/marks/ColoredIcon';
import { ColoredSwitch } from '@/ui/marks/ColoredSwitch';
import { DashedText } from '@/ui/marks/DashedText';
import { DateField } from '@/ui/marks/DateField';
import { RegularP, SemiBoldM2 } from '@/ui/text/variants';

const nothing = () => undefined;

/** The kit's small marks and controls in their states. */
export const Page = () => {
  const [checked, setChecked] = useState(true);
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

        <SemiBoldM2>CheckBox: on, off, disabled, error, large</SemiBoldM2>
        <Row style={styles.row}>
          <CheckBox aria-label="First" checked={checked} onChecked={setChecked} />
          <CheckBox aria-label="Second" checked={!checked} onChecked={(value) => setChecked(!value)} />
          <CheckBox aria-label="Third" checked disabled onChecked={nothing} />
          <CheckBox aria-label="Fourth" checked={false} disabled onChecked={nothing} />
          <CheckBox aria-label="Fifth" checked={false} error onChecked={nothing} />
          <CheckBox aria-label="Sixth" checked={checked} size={32} onChecked={setChecked} />
        </Row>

        <SemiBoldM2>ColoredSwitch</SemiBoldM2>
        <Row style={styles.row}>
          <ColoredSwitch aria-label="First" value={checked} onChange={setChecked} />
          <ColoredSwitch aria-label="Second" value={!checked} onChange={(value) => setChecked(!value)} />
          <ColoredSwitch aria-label="Third" value disabled onChange={nothing} />
        </Row>

        <SemiBoldM2>DateField</SemiBoldM2>
        <Row self="stretch" style={styles.row}>
          <DateField value="Mar 10, 2027" onPress={nothing} />
          <DateField onPress={nothing} />
        </Row>
        <Row self="stretch" style={styles.row}>
          <DateField value="Mar 10, 2027" disabled />
          <DateField placeHolder="From" disabled iconSize={24} />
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

        <SemiBoldM2>ButtonWithIcon</SemiBoldM2>
        <ButtonWithIcon
          title="Create Facebook post"
          icon={<Icons.FacebookIcon color="white" />}
          onPress={nothing}
          style={styles.facebook}
        />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { gap: 12, padding: 16 },
  row: { gap: 12 },
  picture: { height: 100, backgroundColor: '#ccc' },
  start: { alignSelf: 'flex-start' },
  facebook: { backgroundColor: '#1877F2' },
});
