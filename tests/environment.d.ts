/** Moves the device into another time zone until the test file ends. */
declare function setTimeZone(zone: string): void;
