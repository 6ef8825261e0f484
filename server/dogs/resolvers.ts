export const dogResolvers = {};
