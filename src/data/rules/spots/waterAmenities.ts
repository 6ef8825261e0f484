/** The amenities that make a spot one with water, by the server's component names. */
export const WATER_AMENITIES = ['AllWaterParks', 'SwimmingPool', 'Beach', 'RiverStreamCreek', 'LakePond'];
