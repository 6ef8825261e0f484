/** How the device is connected at the moment: "wifi", "cellular", "none" and the like. */
export type ConnectionType = () => Promise<string>;
