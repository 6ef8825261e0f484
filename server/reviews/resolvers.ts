export const reviewResolvers = {};
