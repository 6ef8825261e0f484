/** A picked file. Photos and documents say the same under different names. */
export interface PickedFile {
  uri: string;
  type: string;
  name?: string;
  fileName?: string;
  size?: number;
  fileSize?: number;
}

export interface Attachment {
  uri: string;
  type: string;
  name: string;
}

const MAX_SIZE = 5 * 1024 * 1024;

export const isTooLarge = ({ size, fileSize }: PickedFile) => (size ?? fileSize ?? 0) > MAX_SIZE;

/** With a number before its ending where the name is taken: the server tells files apart by their names alone. */
const freeName = (name: string, attachments: readonly Attachment[]) => {
  const taken = new Set(attachments.map((attachment) => attachment.name));
  let free = name;
  for (let number = 2; taken.has(free); number += 1) free = name.replace(/(\.[^.]*)?$/, `-${number}$1`);
  return free;
};

export const attachmentOf = (file: PickedFile, attachments: readonly Attachment[]): Attachment => {
  const { uri, type, name, fileName } = file;
  return { uri, type, name: freeName(name || fileName || 'file', attachments) };
};
