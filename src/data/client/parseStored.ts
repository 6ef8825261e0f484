/** What a text of the device's stores holds. One that was cut off counts as absent: it would fail at each read. */
export const parseStored = <Value>(text: string | null | undefined): Value | undefined => {
  try {
    return text ? (JSON.parse(text) as Value) : undefined;
  } catch {
    return undefined;
  }
};
