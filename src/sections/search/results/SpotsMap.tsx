/*
 * Shows the results that have coordinates as markers, with buttons to search the visible box, to
 * zoom and to go to the user's position. The parent owns the map's position: `goTo` changes it
 * through `setPosition`, and it comes back as the `region` of the map. A new search region or
 * another number of places can move the map. Searching here sends the visible box up with
 * `fitMarkers` false, so that search leaves the map where it is.
 */
import { type Dispatch, type SetStateAction, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { isZoomOutDisabled, type MapRegion } from '@/data/rules/mapRegion';
import { Icons } from '@/icons/Icons';
import { Palette } from '@/palette';
import { MapView } from '@/platform/maps';
import type { MapHandle, MapPoint } from '@/platform/maps/types';
import { Spinner } from '@/ui/feedback/Spinner';
import { shadowStyle } from '@/ui/styles/shadows';
import { MediumS1 } from '@/ui/text/variants';
import type { FoundSpot } from '../documents';
import { MapButtons } from './MapButtons';
import {
  type Boundaries,
  centerWithZoomedDelta,
  MAP_PADDING,
  pointOf,
  regionToShow,
  type SearchRegion,
} from './mapRegions';
import { SpotMarker } from './SpotMarker';

interface SpotsMapProps {
  spots: readonly FoundSpot[];
  loading: boolean;
  region: SearchRegion;
  updateBoundaries: (boundaries: Boundaries, fitMarkers: boolean) => void;
  /** Where the map was sent last; a person may have moved it since. */
  currentPosition: MapRegion;
  setPosition: Dispatch<SetStateAction<MapRegion>>;
  getUserPosition: () => void;
  openDetailPage: (spot: FoundSpot) => void;
}

/**
 * A coordinate of 0 counts as missing, like null: such a spot gets no marker and doesn't widen the
 * region that is shown.
 */
const isOnMap = (spot: FoundSpot): spot is FoundSpot & MapPoint => !!spot.latitude && !!spot.longitude;

/** The results on a map, from which the guest can search again. */
export const SpotsMap = ({
  spots,
  loading,
  region,
  updateBoundaries,
  currentPosition,
  setPosition,
  getUserPosition,
  openDetailPage,
}: SpotsMapProps) => {
  const map = useRef<MapHandle>(null);
  const places = useMemo(() => spots.filter(isOnMap), [spots]);

  // Hands `find` the latest position from the state updater, not the one of this render, which may
  // be old after the wait for the visible box.
  const goTo = (find: (position: MapRegion) => MapRegion | undefined) =>
    setPosition((position) => {
      const next = find(position);
      // Returning the same object leaves the state alone, so the map stays when there is no region
      // to go to.
      return next?.latitude && next.longitude ? next : position;
    });

  const follow = useEffectEvent(() => goTo(() => regionToShow(region, places)));
  // Depends on the count and not on the array: a next page with more markers fits the map again,
  // while a new array of the same length doesn't pull it away from where the guest moved it.
  useEffect(() => follow(), [region, places.length]);

  const showPlaces = () => {
    if (places.length) map.current?.showPoints(places);
  };

  // Without a map there is no box, and nothing is searched.
  const searchHere = async () => {
    const box = await map.current?.getVisibleBox();
    if (box) updateBoundaries({ ne: pointOf(box.northEast), sw: pointOf(box.southWest) }, false);
  };

  // Asks for the visible box first, because the guest may have pinched or dragged the map since it
  // was sent somewhere. A map sent to a span of 20 but pinched to 0.5 zooms in from the 0.5, to
  // 0.25.
  const zoom = async (direction: 'zoom-in' | 'zoom-out') => {
    const box = await map.current?.getVisibleBox();
    if (box) goTo((position) => centerWithZoomedDelta(box, position, direction));
  };

  return (
    <View style={styles.box}>
      <MapView
        ref={map}
        region={currentPosition}
        padding={MAP_PADDING}
        onReady={showPlaces}
        style={styles.map}
      >
        {places.map((spot) => (
          <SpotMarker key={spot.id} spot={spot} onPress={openDetailPage} />
        ))}
      </MapView>
      <View style={styles.below}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-disabled={loading}
          disabled={loading}
          onPress={() => void searchHere()}
          style={styles.searchHere}
        >
          <Spinner size="small" show={loading} />
          <MediumS1>Search here</MediumS1>
          <Icons.RestartOutlineIcon size={20} />
        </TouchableOpacity>
      </View>
      <MapButtons
        onPositionPress={getUserPosition}
        onZoomPress={(direction) => void zoom(direction)}
        zoomOutDisabled={isZoomOutDisabled(currentPosition)}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1 },
  map: { flex: 1 },
  // As wide as the map, and no obstacle beside the button.
  below: {
    position: 'absolute',
    right: 0,
    bottom: 24,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  searchHere: {
    ...shadowStyle,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: Palette.white,
  },
});
