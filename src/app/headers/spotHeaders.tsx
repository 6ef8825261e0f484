import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { CreatedFrom } from '@/data/schema/createdFrom';
import { BackTitleHeader } from '@/flows/headers/BackTitleHeader';
import { defaultScreenOptions } from '@/flows/headers/headerOptions';
import { fadeInterpolator } from '@/flows/headers/transitions';
import { LikeButton } from '@/sections/spot-cards/LikeButton';
import { ShareButton } from '@/ui/buttons/ShareButton';
import type { GuestParams } from '../routes/guest';
import type { SpotPhotosParams } from '../routes/spotPhotos';

const paramsOf = <Params,>({ route }: StackHeaderProps) => (route.params ?? {}) as Partial<Params>;

/** The spot's title, and buttons to share and to like it. */
const SpotHeader = (props: StackHeaderProps) => {
  const { spot, accessPhotos } = paramsOf<SpotPhotosParams['SpotDetailsScreen']>(props);
  if (accessPhotos === true) return <BackTitleHeader {...props} title="Access photos" />;
  return (
    <BackTitleHeader
      {...props}
      title={spot?.title ?? undefined}
      // A link brings no more than the id: until the spot is loaded there is no title to share.
      headerRight={() =>
        spot?.title && (
          <>
            <ShareButton spot={spot} source="spot_detail_share" style={styles.share} />
            <LikeButton spotId={spot.id} createdFrom={CreatedFrom.FavoriteSpotApp} />
          </>
        )
      }
    />
  );
};

export const spotHeaderOptions: StackNavigationOptions = {
  ...defaultScreenOptions,
  header: (props) => <SpotHeader {...props} />,
};

export const photoListOptions: StackNavigationOptions = {
  ...spotHeaderOptions,
  cardStyleInterpolator: fadeInterpolator,
  cardOverlayEnabled: true,
};

export const photoViewerOptions: StackNavigationOptions = {
  headerShown: true,
  header: (props) => (
    <BackTitleHeader {...props} title={paramsOf<SpotPhotosParams['PhotoViewer']>(props).headerTitle} />
  ),
  cardStyle: { flex: 1, backgroundColor: 'transparent' },
  cardStyleInterpolator: fadeInterpolator,
  cardOverlayEnabled: true,
  // The list beneath moves along with the viewer, and one that isn't drawn can't.
  detachPreviousScreen: false,
};

/** Only the header: the rest is the stack's. */
export const visitHeaderOptions: StackNavigationOptions = {
  header: (props) => {
    const { reservation } = paramsOf<GuestParams['GuestReservation']>(props);
    const spot = reservation?.spot;
    return (
      <BackTitleHeader
        {...props}
        title={spot?.title ?? undefined}
        headerRight={() => spot?.id && <LikeButton spotId={spot.id} />}
      />
    );
  },
};

const styles = StyleSheet.create({
  share: { marginRight: 16 },
});
