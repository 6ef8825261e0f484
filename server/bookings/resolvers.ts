export const bookingResolvers = {};
