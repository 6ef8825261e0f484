/*
 * Holds the fields of a support request, sends it and tells the person how it went. `submit`
 * checks the category and the message, then creates the request with the names of the listed
 * files. Success and failure both end in `tell`, which picks a modal or an alert.
 */
import { useState } from 'react';
import type { GuestScreenProps } from '@/app/routes/screenProps';
import { appVersion } from '@/data/client/environment';
import { isRefusal } from '@/data/client/lostAnswers';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import type { CareRequestCategory } from '@/data/schema/enumerations';
import { useIsInFront } from '@/flows/navigation/useIsInFront';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { useCreateCareRequest } from './documents';
import { requestOutcome } from './requestOutcome';
import { useAttachments } from './useAttachments';

/** A request to the support team, until it is sent. */
export const useCareRequest = ({ route, navigation }: GuestScreenProps<'CareRequest'>) => {
  const { createdFrom, spotId, reservationId, subscriptionId } = route.params;
  const { createCareRequest } = useCreateCareRequest();
  const isInFront = useIsInFront(navigation);
  const files = useAttachments();
  const [category, setCategory] = useState<CareRequestCategory | null>(null);
  const [subject, setSubject] = useState('');
  const [message, setMessage] = useState('');
  const [isSubmitted, setIsSubmitted] = useState(false);

  // `isSubmitted` is reset too, or the emptied fields would at once count as missed.
  const clear = () => {
    setCategory(null);
    setSubject('');
    setMessage('');
    files.clear();
    setIsSubmitted(false);
  };
  // Opens the confirmation modal if this screen is in front. Otherwise it shows an alert, and then
  // the fields keep their content only after an error, so that the person can try again.
  const tell = (isError: boolean, isUnanswered?: boolean) => {
    if (isInFront()) {
      const params = { isError, isUnanswered, onClose: clear };
      navigation.navigate('Modals', { screen: 'CareRequestConfirm', params });
      return;
    }
    // Who comes back doesn't send the same request again.
    if (!isError) clear();
    showAlert(...requestOutcome(isError, isUnanswered));
  };
  // An error that is no refusal is told as unanswered, because the request may have arrived. A
  // refusal gives `tell(true, false)`, which says that it wasn't sent.
  const { busy, run } = useOneAtATime((error) => tell(true, !isRefusal(error)));

  const submit = () => {
    setIsSubmitted(true);
    // Comes after `isSubmitted` is set, so that the missing fields get marked. The subject may
    // stay empty.
    if (!category || !message) return;
    void run(async () => {
      // Attachments go by name only; their content was uploaded when they were picked.
      await createCareRequest({
        variables: {
          category,
          subject,
          message,
          originUrl: createdFrom,
          spotId,
          reservationId,
          subscriptionId,
          attachments: files.attachments.map(({ name }) => name),
          os: device.os,
          deviceType: device.type,
          appVersion,
        },
      });
      // Runs only once the mutation has resolved; if it rejects, this line is skipped.
      tell(false);
    });
  };

  return {
    category,
    setCategory,
    subject,
    setSubject,
    message,
    setMessage,
    files,
    isCategoryMissed: isSubmitted && !category,
    isMessageMissed: isSubmitted && !message,
    submit,
    sending: busy,
  };
};
