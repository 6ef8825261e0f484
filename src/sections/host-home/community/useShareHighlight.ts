import { baseUrl } from '@/data/client/environment';
import { sessionHeaders } from '@/data/client/transport/httpTransport';
import { useOneAtATime } from '@/data/client/useOneAtATime';
import { within } from '@/data/client/within';
import { shareMessage } from '@/data/device/shareMessage';
import { showAlert } from '@/platform/alert';
import { keepPicture } from '@/platform/kept-pictures';

/** For the download of a picture, in milliseconds. */
const LIMIT = 60_000;
/** The sheet takes a moment to cover the button. */
const OPENING = 500;

const showFailure = () => showAlert('Error', 'Failed to download image. Please try again.');

/** Shares the picture that the server makes of a highlight. */
export const useShareHighlight = (id: string) => {
  const { busy, run } = useOneAtATime(showFailure);
  const share = () =>
    void run(async () => {
      const request = async () => ({
        url: `${baseUrl}/communities/${id}`,
        headers: await sessionHeaders(),
      });
      const picture = await within(LIMIT, keepPicture(`${id}.jpg`, request));
      shareMessage('Share this with friends and family', picture);
      await new Promise((resolve) => setTimeout(resolve, OPENING));
    });
  return { share, busy };
};
