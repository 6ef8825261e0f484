/*
 * Shows the host what a guest answered beyond the stars. With no answer at all, a single line says
 * so. Otherwise five questions sit in a collapsible section, and a reported encounter with dogs or
 * people gets a notice below it, outside the section, so that it is seen even while the section is
 * closed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Review } from '@/data/operations/records';
import { Recommendation } from '@/data/schema/enumerations';
import { AmenityIcons } from '@/icons/AmenityIcons';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { Colapseable } from '@/ui/layout/Colapseable';
import { Row } from '@/ui/layout/Row';
import { formatRecommendation } from '@/ui/text/capitals';
import { RegularP, RegularS1, SemiBoldP } from '@/ui/text/variants';

/** A guest's answer to a question of the review. */
const ReviewTag = ({ title }: { title?: string | null }) =>
  title ? <RegularP style={styles.pill}>{formatRecommendation(title)}</RegularP> : <RegularP>-</RegularP>;

interface AnswerProps {
  icon: ReactNode;
  /**
   * A node rather than a string, since the first two questions are set in regular type and the
   * others in semibold.
   */
  question: ReactNode;
  /**
   * Null, undefined and an empty string all show as a dash, so the question keeps its row.
   */
  answer?: string | null;
  comment?: string | null;
}

/**
 * The question takes the spare width, which moves the answer to the right edge. The comment goes
 * on a line of its own below, and an empty one leaves no gap.
 */
const Answer = ({ icon, question, answer, comment }: AnswerProps) => (
  <View>
    <Row self="stretch" style={styles.answer}>
      {icon}
      <View style={styles.grow}>{question}</View>
      <ReviewTag title={answer} />
    </Row>
    {!!comment && <RegularP style={styles.comment}>{comment}</RegularP>}
  </View>
);

interface EncounterProps {
  icon: ReactNode;
  title: string;
  /**
   * An empty string counts as no comment too and is replaced by the fallback sentence.
   */
  comment?: string | null;
}

/**
 * The icon is aligned to the top because the text beside it runs over several lines; centred, it
 * would drift away from the title as the comment grows.
 */
const Encounter = ({ icon, title, comment }: EncounterProps) => (
  <Row self="stretch" items="flex-start" style={styles.encounter}>
    <View style={styles.encounterIcon}>{icon}</View>
    <View style={styles.grow}>
      <SemiBoldP color="alertError500">{title}</SemiBoldP>
      <RegularS1>(This response is only visible to you)</RegularS1>
      <RegularP>{comment || 'No comment provided by guest'}</RegularP>
    </View>
  </Row>
);

/** What a guest answered besides the stars, for the host alone. */
export const AdditionalFeedback = ({ review }: { review: Review }) => {
  const { fencingSecureEnough, cleanAsExpected, dogsPresent, domesticAnimalsPresent, peoplePresent } = review;
  const { dogsEncounters, peopleEncounters } = review;
  // The encounters belong in this list although they have no row in the section. Without them, a
  // review whose only answer is a reported encounter would end at the line below and its notice
  // would never show.
  const answers = [
    fencingSecureEnough,
    cleanAsExpected,
    dogsPresent,
    domesticAnimalsPresent,
    peoplePresent,
    dogsEncounters,
    peopleEncounters,
  ];
  // Any answer counts, even a "no": a review with only peopleEncounters set to NO still gets the
  // section, with five dashes and no notice. The comments aren't looked at, so a comment without
  // an answer doesn't count.
  if (!answers.some(Boolean)) {
    return <SemiBoldP color="mediumGray">Additional feedback not provided</SemiBoldP>;
  }

  // An encounter is shown only for a clear yes; every other value, including a missing one, leaves
  // its notice out.
  return (
    <View style={styles.feedback}>
      <Colapseable title="Additional feedback" style={styles.section}>
        <View style={styles.answers}>
          <Answer
            icon={<Icons.FenceOutlineIcon />}
            question={<RegularP>Was the fencing secure enough?</RegularP>}
            answer={fencingSecureEnough}
          />
          <Answer
            icon={<Icons.CleanIcon />}
            question={<RegularP>Was the spot as clean as expected?</RegularP>}
            answer={cleanAsExpected}
          />
          <SemiBoldP>Triggers and distractions seen/heard from the spot</SemiBoldP>
          <Answer
            icon={<AmenityIcons.AnimalPrint />}
            question={<SemiBoldP>Other dogs</SemiBoldP>}
            answer={dogsPresent}
            comment={review.dogsPresentComment}
          />
          <Answer
            icon={<Icons.ChickenIcon />}
            question={<SemiBoldP>Other domestic animals</SemiBoldP>}
            answer={domesticAnimalsPresent}
            comment={review.domesticAnimalsPresentComment}
          />
          <Answer
            icon={<Icons.PeopleIcon />}
            question={<SemiBoldP>Other people</SemiBoldP>}
            answer={peoplePresent}
            comment={review.peoplePresentComment}
          />
        </View>
      </Colapseable>
      {dogsEncounters === Recommendation.Yes && (
        <Encounter
          icon={<AmenityIcons.AnimalPrint size={16} color={Palette.alertError500} />}
          title="Unexpected dog encounter reported"
          comment={review.dogsEncountersComment}
        />
      )}
      {peopleEncounters === Recommendation.Yes && (
        <Encounter
          icon={<Icons.PeopleIcon size={16} color={Palette.alertError500} />}
          title="Unexpected people encounter reported"
          comment={review.peopleEncountersComment}
        />
      )}
    </View>
  );
};

/**
 * The pill is a Text, and on iOS its background follows the rounded corners only with overflow
 * hidden. The radius of 100 is more than half its height, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: { paddingHorizontal: 12, borderRadius: 100, overflow: 'hidden', backgroundColor: Palette.showWhite },
  feedback: { gap: 16 },
  section: { paddingTop: 16 },
  answers: { gap: 16, marginTop: 16 },
  answer: { gap: 12 },
  grow: { flex: 1 },
  comment: { marginTop: 4, marginLeft: 36 },
  encounter: { gap: 8, padding: 16, borderRadius: 8, backgroundColor: 'rgba(248, 196, 180, 0.10)' },
  encounterIcon: { marginTop: 4 },
});
