/** Heads the photos of a review. Its author may have left. */
export const picturesTitle = ({ providedBy }: { providedBy?: { nameAndInitial?: string | null } | null }) =>
  providedBy?.nameAndInitial ? `Pictures by ${providedBy.nameAndInitial}` : 'Pictures';
