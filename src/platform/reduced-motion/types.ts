/** Whether the person has asked the device for less motion. A change counts from the next start. */
export type UseReducedMotion = () => boolean;
