export const membershipResolvers = {};
