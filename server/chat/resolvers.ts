export const chatResolvers = {};
