import { getDocumentAsync } from 'expo-document-picker';

export interface PickedDocument {
  uri: string;
  name: string;
  type: string;
  /** In bytes. */
  size?: number;
}

/** What a second tap gets while the picker is opening. */
const noSecondPicker = (error: { code?: string }) => {
  if (error.code !== 'ERR_PICKING_IN_PROGRESS') throw error;
  return { assets: null };
};

/** The file that the person chose, copied to where the app can read it; none when they didn't choose. */
export const pickDocument = async (types?: string[]): Promise<PickedDocument | undefined> => {
  const { assets } = await getDocumentAsync({ type: types, base64: false }).catch(noSecondPicker);
  const [file] = assets ?? [];
  if (!file) return undefined;
  const { uri, name, mimeType, size } = file;
  // Browsers give an empty type to a file that they don't know.
  return { uri, name, type: mimeType || 'application/octet-stream', size };
};
