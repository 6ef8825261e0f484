/**
 * Scales the spans of a map region around an unchanged centre: zooming in halves them and zooming
 * out doubles them.
 */
export interface MapRegion {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

const scaled = (region: MapRegion, factor: number): MapRegion => ({
  ...region,
  latitudeDelta: region.latitudeDelta * factor,
  longitudeDelta: region.longitudeDelta * factor,
});

export const getZoomedInPosition = (region: MapRegion) => scaled(region, 0.5);
export const getZoomedOutPosition = (region: MapRegion) => scaled(region, 2);

/** Whether the map already shows as much as it may. */
export const isZoomOutDisabled = (region: MapRegion) => {
  // Looks one step ahead: spans of 50.1 would become 100.2, so zooming out ends here already.
  const { latitudeDelta, longitudeDelta } = getZoomedOutPosition(region);
  return latitudeDelta > 100 || longitudeDelta > 100;
};
