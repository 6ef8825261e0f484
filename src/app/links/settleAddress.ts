/** On phones the navigation asks for the link that opened the app by itself. */
export const settleAddress = async () => undefined;
