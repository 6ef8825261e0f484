/*
 * Fills a warning dialog with the wording for blocking a user, including a link to support inside
 * the explanation. It neither blocks anyone nor keeps state; the handlers come from the caller.
 */
import type { ComponentProps } from 'react';
import { textUnderline } from '@/ui/styles/shadows';
import { WarningModal } from '@/ui/sheet/WarningModal';
import { RegularP } from '@/ui/text/variants';

/**
 * Leaves out the props that the dialog sets itself, so a caller can't pass them by mistake. They
 * also stand after the spread, so they would win in any case.
 */
type Question = Omit<
  ComponentProps<typeof WarningModal>,
  'text' | 'buttonTitle' | 'secondaryButtonTitle' | 'subtext'
>;

/** Asks before somebody is blocked, and says what that means. */
export const BlockUserModal = (question: Question) => (
  <WarningModal
    {...question}
    text="Are you sure you want to block this user on Fennock?"
    buttonTitle="Block user"
    secondaryButtonTitle="Cancel"
    subtext={(openSupport) => (
      <RegularP margin={{ top: 16 }}>
        Blocking prevents you from seeing all content from this user, including messages, reservations, spots
        and reviews. As a host, if you block a guest they can still review your spot but all future bookings
        will be cancelled and they cannot make new bookings. Hosts can also ban a guest, which only prevents
        the guest from booking and does not block content -{' '}
        <RegularP onPress={openSupport} style={textUnderline}>
          contact support
        </RegularP>{' '}
        to ban/unblock a user.
      </RegularP>
    )}
  />
);
