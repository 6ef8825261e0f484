/*
 * Lays out the scrolling body of a dog's profile: pictures, name and place, personality, basic
 * facts and, if the dog has an owner, the owner's section. The texts come ready made from the
 * helpers in dogFacts, which leave out what isn't known, so the lists here are drawn without
 * further checks. The owner's actions are only passed through to OwnerSection.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { KnownPlaymate } from '@/data/operations/dogs/playmates';
import { Palette } from '@/palette';
import { Divider } from '@/ui/layout/Divider';
import { Row } from '@/ui/layout/Row';
import { Text } from '@/ui/text/Text';
import { MediumM2, RegularP, RegularS1, SemiBoldM1, SemiBoldP } from '@/ui/text/variants';
import { DogMultiPhoto } from './DogMultiPhoto';
import { basicFacts, placeLine, traitsOf } from './dogFacts';
import { type OwnerActions, OwnerSection } from './OwnerSection';

/**
 * Taking the actions as separate props matters for memo, which compares prop by prop: a parent may
 * collect them in a new object on each render as long as the functions stay the same.
 */
interface DogProfileInfoProps extends OwnerActions {
  dog: KnownPlaymate;
}

/** All that is told of another person's dog. */
export const DogProfileInfo = memo(({ dog, ...actions }: DogProfileInfoProps) => (
  <ScrollView showsVerticalScrollIndicator={false} style={styles.profile} contentContainerStyle={styles.end}>
    <DogMultiPhoto urls={(dog.photos ?? []).flatMap(({ image }) => image ?? [])} dogName={dog.name} />
    <View style={styles.texts}>
      <SemiBoldM1 role="heading">{dog.name}</SemiBoldM1>
      <Text size="s2" family="Medium" numberOfLines={1}>
        {placeLine(dog)}
      </Text>
      {!!dog.about && <RegularP>{dog.about}</RegularP>}
      <Divider margin={SECTION} />
      <MediumM2 role="heading">Personality & behavior</MediumM2>
      {traitsOf(dog).map(({ title, text }) => (
        <View key={title} style={styles.trait}>
          <SemiBoldP>{title}</SemiBoldP>
          <RegularP>{text}</RegularP>
        </View>
      ))}
      <Divider margin={SECTION} />
      <MediumM2 role="heading" margin={{ bottom: 16 }}>
        Basic info
      </MediumM2>
      <Row wrap self="stretch">
        {basicFacts(dog).map((fact) => (
          <View key={fact} style={styles.chip}>
            <RegularS1>{fact}</RegularS1>
          </View>
        ))}
        <RegularS1 margin={{ top: 8 }}>
          We require all playmates to confirm they are current on required vaccines.
        </RegularS1>
      </Row>
      <Divider margin={SECTION} />
      {dog.owner && <OwnerSection owner={dog.owner} {...actions} />}
    </View>
  </ScrollView>
));
// The arrow function given to memo has no name of its own, so React's tools and warnings take it
// from here.
DogProfileInfo.displayName = 'DogProfileInfo';

/**
 * Read only when the component is drawn, by which time the module has loaded, so it may stand
 * below its use.
 */
const SECTION = { top: 32, bottom: 32 };

/**
 * In the profile style, a basis of 0 with grow and shrink lets the scroll view take just the
 * height its siblings leave, instead of the height of its content.
 */
const styles = StyleSheet.create({
  profile: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // The buttons of the deck lie over the end.
  end: { paddingBottom: 200 },
  texts: { paddingTop: 24, paddingHorizontal: 16 },
  trait: { gap: 8, marginVertical: 16 },
  chip: {
    marginRight: 4,
    marginBottom: 8,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: Palette.showWhite,
  },
});
