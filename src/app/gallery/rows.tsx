/*
 * Lays out rows for menus and for explanations, with fixed props and no state, so what is drawn
 * depends on this code alone. The rows get their content in two ways. Some take it as props, and
 * `ItemBadge` is repeated with different counts, such as 2 of 3 spots, 0 of 3 and a single spot.
 * Others take their parts as children, with the icon or picture first and the texts after it, so
 * the order of the children matters there.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { ColoredIcon } from '@/ui/marks/ColoredIcon';
import { IconInsideText } from '@/ui/rows/IconInsideText';
import { IconTextChevron } from '@/ui/rows/IconTextChevron';
import { IconTextDescription } from '@/ui/rows/IconTextDescription';
import { IconTitle } from '@/ui/rows/IconTitle';
import { IconTitleCenter } from '@/ui/rows/IconTitleCenter';
import { IconTitleDescription } from '@/ui/rows/IconTitleDescription';
import { IconTitleStart } from '@/ui/rows/IconTitleStart';
import { ImageTitleDescription } from '@/ui/rows/ImageTitleDescription';
import { ItemBadge } from '@/ui/rows/ItemBadge';
import { ItemDescription } from '@/ui/rows/ItemDescription';
import { RowTitleChevron } from '@/ui/rows/RowTitleChevron';
import { TouchableRowChevron } from '@/ui/rows/TouchableRowChevron';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';

/**
 * Gives the menu rows a press handler, so they are drawn as rows that can be pressed although
 * nothing follows.
 */
const nothing = () => undefined;
/**
 * One element serves many rows: React elements are only descriptions, and each place that uses
 * this one mounts its own icon. It suits the `icon` prop, which takes an element. `LeftIcon` and
 * `Icon` are given the component itself, such as `Icons.ShieldIcon`, so this constant can't be
 * passed there.
 */
const calendar = <Icons.CalendarOutlineIcon size={24} color={Palette.deepGray} />;
/**
 * A full sentence rather than a word or two, used wherever a row has a description, so that narrow
 * screens show how the text wraps beside an icon.
 */
const long = 'Dogs must be leashed when entering and exiting the spot.';

/** The kit's rows of menus and of explanations. */
export const Page = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <SemiBoldM2>ItemBadge</SemiBoldM2>
    <ItemBadge icon={calendar} title="Calendar" badge={5} onPress={nothing} />
    <ItemBadge icon={calendar} title="Spots" spotsBadge={2} allSpots={3} onPress={nothing} />
    <ItemBadge icon={calendar} title="Spots" spotsBadge={0} allSpots={3} onPress={nothing} />
    <ItemBadge icon={calendar} title="Spot" badge={1} spotsBadge={1} allSpots={1} onPress={nothing} />
    <ItemBadge icon={calendar} title="Spot" allSpots={1} badgeColor="alertError500" onPress={nothing} />

    <SemiBoldM2>IconTextChevron, ItemDescription</SemiBoldM2>
    <IconTextChevron icon={calendar} title="Payment methods" showBorder onPress={nothing} />
    <IconTextChevron icon={calendar} title="Delete account" textColor="alertError500" onPress={nothing} />
    <ItemDescription icon={calendar} title="Availability" description={long} onPress={nothing} />

    <SemiBoldM2>TouchableRowChevron, RowTitleChevron</SemiBoldM2>
    <TouchableRowChevron title="Message the guest" LeftIcon={Icons.ChatBubbleOutlineIcon} onPress={nothing} />
    <TouchableRowChevron title="Cancel reservation" color="alertError500" onPress={nothing} />
    <RowTitleChevron title="Reviews" onPress={nothing} />
    <RowTitleChevron title="House rules" borderTop={false} onPress={nothing} />

    <SemiBoldM2>Explanations</SemiBoldM2>
    <IconTextDescription Icon={Icons.ShieldIcon} title="Safe and private" description={long} />
    <IconInsideText Icon={Icons.WarningTriangleOutlineIcon} boldText=" Mind the gate. " regularText={long} />
    <IconTitle>
      <ColoredIcon name="Clean" />
      <RegularP>IconTitle</RegularP>
    </IconTitle>
    <IconTitleCenter>
      <ColoredIcon name="Clean" />
      <RegularP>IconTitleCenter, </RegularP>
      <MediumP>and more</MediumP>
    </IconTitleCenter>
    <IconTitleStart>
      <ColoredIcon name="DogLeash" />
      <RegularP>{long}</RegularP>
    </IconTitleStart>
    <IconTitleDescription iconTopMargin>
      <ColoredIcon name="ShieldCheck" />
      <MediumP>IconTitleDescription</MediumP>
      <RegularP>{long}</RegularP>
      <RegularP>And a fourth.</RegularP>
    </IconTitleDescription>
    <ImageTitleDescription>
      <ColoredIcon name="ToiletSign" size={48} />
      <MediumP>ImageTitleDescription</MediumP>
      <RegularP>{long}</RegularP>
      <Icons.ChevronRightIcon />
    </ImageTitleDescription>
  </ScrollView>
);

/**
 * No `gap` is set, so the space between neighbours is what the rows and titles bring themselves.
 */
const styles = StyleSheet.create({
  page: { padding: 16 },
});
