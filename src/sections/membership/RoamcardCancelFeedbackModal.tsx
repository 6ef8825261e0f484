/*
 * Asks for a satisfaction rating in a centred card and sends it as soon as a face is tapped.
 * Feedback holds the choice and whether it was sent: a tap colours the face, a successful update
 * swaps the faces for thanks, and a timer then calls onClose. The close button and the card call
 * the same onClose, so the caller's present flag decides whether the card shows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { attempt } from '@/data/analytics/attempt';
import { useUpdateSatisfaction } from '@/data/operations/memberships/memberships';
import { CancellationSatisfaction } from '@/data/schema/enumerations';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { CloseOutlineButton } from '@/ui/buttons/CloseOutlineButton';
import { Row } from '@/ui/layout/Row';
import { CenteredCard } from '@/ui/sheet/CenteredCard';
import { MediumP, RegularP, SemiBoldM2 } from '@/ui/text/variants';

/**
 * Looked up by the CancellationSatisfaction value that Feedback passes as mood, so a further
 * rating needs a mouth under that same value.
 */
const MOUTHS = {
  DISSATISFIED: 'M13 28 Q20 20 27 28',
  NEUTRAL: 'M13 26 H27',
  SATISFIED: 'M12 23 Q20 33 28 23',
};

interface FaceProps {
  mood: keyof typeof MOUTHS;
  color: string;
}

const Face = ({ mood, color }: FaceProps) => (
  <Svg width={40} height={40} viewBox="0 0 40 40">
    <Circle cx={20} cy={20} r={18} fill={color} />
    <Circle cx={14} cy={16} r={2.5} fill="white" />
    <Circle cx={26} cy={16} r={2.5} fill="white" />
    <Path d={MOUTHS[mood]} fill="none" stroke="white" strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);

/**
 * The order is the order on screen. The colour is used for the chosen face alone; the others stay
 * light gray.
 */
const FACES = [
  { value: CancellationSatisfaction.Dissatisfied, name: 'Dissatisfied', color: Palette.alertError500 },
  { value: CancellationSatisfaction.Neutral, name: 'Neutral', color: Palette.alertWarning500 },
  { value: CancellationSatisfaction.Satisfied, name: 'Satisfied', color: Palette.alertSuccess500 },
];

/**
 * Milliseconds that the thanks stay before the card closes by itself.
 */
const THANKS_TIME = 1500;

interface FeedbackProps {
  /** The membership that was cancelled. */
  membershipId: string;
  onClose: () => void;
}

const Feedback = ({ membershipId, onClose }: FeedbackProps) => {
  const [chosen, setChosen] = useState<CancellationSatisfaction>();
  const [isSent, setIsSent] = useState(false);
  const { updateSatisfaction } = useUpdateSatisfaction();

  // The face is marked before the request goes out, so the tap shows at once. Only a fulfilled
  // update sets isSent; after a failure the faces stay, with the last choice still marked.
  const choose = (value: CancellationSatisfaction) => {
    setChosen(value);
    const variables = { id: membershipId, cancellationSatisfaction: value };
    // Whoever sees no thanks may tap again.
    void attempt(() => updateSatisfaction({ variables }).then(() => setIsSent(true)));
  };

  // Calls the latest onClose without being a dependency of the effect. A new onClose function on a
  // parent's render therefore doesn't restart the 1.5 seconds.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    // Nothing is scheduled until the rating is sent, and clearing an undefined timer does nothing.
    // If Feedback unmounts during the thanks, the cleanup stops a late call of onClose.
    const timer = isSent ? setTimeout(() => close(), THANKS_TIME) : undefined;
    return () => clearTimeout(timer);
  }, [isSent]);

  // Must come after all the hooks, since React needs them in the same order on every render. The
  // card's question stays above the thanks.
  if (isSent) {
    return (
      <Row self="center" style={styles.thanks}>
        <Icons.CheckmarkOutlineIcon size={16} color={Palette.primaryGreen500} />
        <MediumP color="primaryGreen500">Thanks for your feedback!</MediumP>
      </Row>
    );
  }
  return (
    <>
      <RegularP align="center">Your feedback matters! Tap a face to let us know.</RegularP>
      <View role="radiogroup" style={styles.faces}>
        {FACES.map(({ value, name, color }) => (
          <TouchableOpacity
            key={value}
            accessibilityRole="radio"
            aria-label={name}
            aria-checked={value === chosen}
            onPress={() => choose(value)}
            style={[styles.face, value === chosen && styles.chosen]}
          >
            <Face mood={value} color={value === chosen ? color : Palette.lightGray} />
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
};

/** Asks who has cancelled how the membership was. What was tapped goes with the sheet. */
export const RoamcardCancelFeedbackModal = ({
  present,
  ...feedback
}: FeedbackProps & { present: boolean }) => (
  <CenteredCard present={present} onClose={feedback.onClose}>
    <View style={styles.body}>
      <CloseOutlineButton iconSize={18} onPress={feedback.onClose} style={styles.close} />
      <SemiBoldM2 align="center">How satisfied are you with your Membership experience?</SemiBoldM2>
      <Feedback {...feedback} />
    </View>
  </CenteredCard>
);

const styles = StyleSheet.create({
  body: { gap: 16 },
  close: { alignSelf: 'flex-end' },
  faces: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  face: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 76,
    height: 76,
    borderRadius: 38,
    backgroundColor: Palette.showWhite,
  },
  chosen: { backgroundColor: Palette.primaryGreen100 },
  thanks: { gap: 8 },
});
