/*
 * Shows the sheet in which a host reads what mentoring brings and asks for, and agrees to it. The
 * two lists of texts are fixed, and the component holds no state: the parent decides when the
 * sheet shows and what a submit does. While `loading` is true, both the sheet and its footer
 * button are told so.
 */
import { StyleSheet, View } from 'react-native';
import { Icons } from '@/icons/Icons';
import type { Icon } from '@/icons/standardIcon';
import { Palette } from '@/palette';
import { FooterButton } from '@/ui/buttons/FooterButton';
import { Row } from '@/ui/layout/Row';
import { Dot } from '@/ui/marks/Dot';
import { CommonModal, ModalBody, ModalFooter } from '@/ui/sheet/CommonModal';
import { RegularP, SemiBoldM1 } from '@/ui/text/variants';
import { FaqRow } from './FaqRow';

/**
 * `sheetProps` of `useMentorship` returns fields with these names except `onSubmit`, which the
 * parent has to add.
 */
interface StartMentorshipModalProps {
  showModal: boolean;
  /**
   * Asks the parent to close; the sheet goes when `showModal` turns false.
   */
  onClose: () => void;
  /**
   * Kept apart from `onClose`, so that the parent can tell the wish to close from the end of the
   * hiding.
   */
  onModalHide: () => void;
  onSubmit: () => void;
  loading: boolean;
}

/**
 * Each entry holds the icon component itself, not an element, so the size and colour are set once
 * where the list is drawn. There it is named `ReasonIcon`, with a capital, because JSX takes a
 * lowercase name for a built-in element. The text is also the row's key and must differ from the
 * others.
 */
const REASONS: readonly [icon: Icon, text: string][] = [
  [Icons.DogsPadIcon, 'Help more dogs by helping new hosts get started'],
  [Icons.HelloIcon, 'Connect with like-minded dog people'],
  [Icons.MentorsBadgeOutlineIcon, 'Get the "host mentor" badge on your profile'],
];

/**
 * Drawn in this order, each with a dot. These texts are keys as well, so two equal ones would
 * clash.
 */
const POINTS = [
  'Only the top 5% of hosts are eligible to be a host ambassador.',
  'We will randomly choose up to 5 new hosts each week to be your mentees for one month.',
  'We will automatically send a welcome message drafted by you from your account to the new hosts; new hosts can reply with questions and for support. As a mentor you are expected to reply helpfully to questions.',
  'New hosts are pre-screened, but if you see a host that is not representing the community, please let us know.',
  'Host mentors get a badge on their profile to show they are a host mentor.',
];

/** Tells what mentors do, and lets a host become one. */
export const StartMentorshipModal = ({
  showModal,
  onClose,
  onModalHide,
  onSubmit,
  loading,
}: StartMentorshipModalProps) => (
  <CommonModal present={showModal} onClose={onClose} onModalHide={onModalHide} busy={loading}>
    <ModalBody>
      <View style={styles.body}>
        <SemiBoldM1 role="heading">Become a host mentor!</SemiBoldM1>
        {REASONS.map(([ReasonIcon, text]) => (
          <Row key={text} self="stretch" style={styles.reason}>
            <ReasonIcon size={24} color={Palette.primaryGreen500} />
            <RegularP flex={1}>{text}</RegularP>
          </Row>
        ))}
        <RegularP>As a host mentor, you will mentor new hosts to help them help more dogs.</RegularP>
        {POINTS.map((text) => (
          <Row key={text} self="stretch" items="flex-start">
            <Dot size={4} style={styles.dot} />
            <RegularP flex={1}>{text}</RegularP>
          </Row>
        ))}
        <FaqRow />
      </View>
    </ModalBody>
    <ModalFooter>
      <FooterButton title="Become a host mentor" loading={loading} onPress={onSubmit} />
    </ModalFooter>
  </CommonModal>
);

const styles = StyleSheet.create({
  body: { gap: 16 },
  reason: { gap: 16 },
  dot: { marginTop: 10 },
});
