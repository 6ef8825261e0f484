/** The system's share sheet. Resolves when it has closed, also when nothing was shared. */
export type Share = (content: { text: string; url?: string }) => Promise<void>;
