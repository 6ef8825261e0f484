/** The photos, and whatever stands in their place. */
export const photoArea = { height: 220, width: '100%', borderRadius: 8 } as const;
