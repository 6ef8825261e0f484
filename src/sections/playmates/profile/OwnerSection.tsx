/*
 * Presents a dog's owner and offers two presses: the row with picture and name opens the owner's
 * profile, the line at the end reports them. Both hand the whole owner to callbacks from the
 * parent, so no navigation happens here. The joining date and the text about the owner are left
 * out when empty.
 */
import { StyleSheet, View } from 'react-native';
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import { joinedDateFormat } from '@/data/rules/dayLabels';
import { Icons } from '@/icons/Icons';
import { UserVerifiedInfo } from '@/ui/badges/UserVerifiedInfo';
import { UserAvatar } from '@/ui/images/UserAvatar';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { MediumM2, MediumS2, RegularP, RegularS1, SemiBoldM1 } from '@/ui/text/variants';

/**
 * The owner without null or undefined: whoever draws the section has to check for one first, as
 * DogProfileInfo does.
 */
export type Owner = NonNullable<KnownPlaymate['owner']>;

export interface OwnerActions {
  reportUser: (owner: Owner) => void;
  openUserProfile: (owner: Owner) => void;
}

export const OwnerSection = ({ owner, reportUser, openUserProfile }: OwnerActions & { owner: Owner }) => (
  <>
    <MediumM2 role="heading">Meet the owner</MediumM2>
    <Row self="stretch" onPress={() => openUserProfile(owner)} style={styles.owner}>
      <UserAvatar size={72} url={owner.avatar} />
      <View style={styles.name}>
        <SemiBoldM1>{owner.nameAndInitial}</SemiBoldM1>
        {!!owner.createdAt && <RegularS1>{joinedDateFormat(owner.createdAt)}</RegularS1>}
      </View>
    </Row>
    <UserVerifiedInfo userInfo={owner} />
    {!!owner.aboutHost && <RegularP margin={{ bottom: 16 }}>{owner.aboutHost}</RegularP>}
    <Divider margin={{ top: 16, bottom: 32 }} />
    <Row self="center" onPress={() => reportUser(owner)} hitSlop={REPORT_AREA} style={styles.report}>
      <Icons.FlagIcon size={16} />
      <MediumS2 color="mediumGray">Report dog and/or owner</MediumS2>
    </Row>
  </>
);

/**
 * Added to the icon's height of 16, this makes the area to press at least 14 + 16 + 14 = 44 high
 * without moving the layout.
 */
const REPORT_AREA = { top: 14, bottom: 14 };

const styles = StyleSheet.create({
  owner: { gap: 16, marginVertical: 16 },
  name: { flex: 1 },
  report: { gap: 8 },
});
