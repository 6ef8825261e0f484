export const spotResolvers = {};
