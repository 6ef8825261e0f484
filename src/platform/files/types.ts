/** Puts the file at that address into a form, as a part with this name and type. */
export type AppendFile = (
  form: FormData,
  field: string,
  file: { uri: string; name: string; type: string },
) => void | Promise<void>;
