import findZone from '@photostructure/tz-lookup';

/** The IANA name of the zone in which a position lies. */
export const timeZoneAt = (latitude: number, longitude: number): string => findZone(latitude, longitude);
