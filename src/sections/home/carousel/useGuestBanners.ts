import { useOneAtATime } from '@/data/client/useOneAtATime';
import { openFacebookPage } from '@/data/device/facebookPage';
import { useGetUser, useUpdateUser } from '@/data/operations/people/currentUser';
import { useFlashMessage } from '@/flows/flash-messages/FlashMessageProvider';
import { useWaitAfter } from '@/flows/navigation/useWaitAfter';

/** A flag of the server that says whether the banner still shows. */
export type GuestBanner = 'showGuestBannerFacebook' | 'showGuestBannerPhoneNumber';

/** The banners that the guest has not sent away yet, and what their buttons do. */
export const useGuestBanners = () => {
  const { user } = useGetUser();
  const { updateUser } = useUpdateUser();
  const showFlashMessage = useFlashMessage();
  const tell = (title: string) => () =>
    showFlashMessage({ type: 'error', title, description: 'Please, try again later' });
  const reviewing = useOneAtATime(tell('Unable to open Facebook page'));
  const dismissing = useOneAtATime(tell('Unable to dismiss banner'));

  const hide = (banner: GuestBanner) =>
    user && updateUser({ variables: { id: user.id, bannerStatuses: [banner, 'false'] } });

  // The next banner takes the place of the one that goes.
  useWaitAfter(JSON.stringify(user?.bannerStatuses));
  return {
    isShown: (banner: GuestBanner) => !!user?.bannerStatuses?.[banner],
    reviewOnFacebook: () =>
      void reviewing.run(async () => {
        await openFacebookPage();
        await hide('showGuestBannerFacebook');
      }),
    dismiss: (banner: GuestBanner) => void dismissing.run(() => hide(banner)),
  };
};
