export interface PageRequest {
  /** Counted from 1. */
  page?: number | null;
  limit?: number | null;
}

/** One page of a list, as the schema's pages have it. */
export const pageOf = <Row>(rows: readonly Row[], { page, limit }: PageRequest) => {
  const limitValue = limit ?? 20;
  const currentPage = page ?? 1;
  return {
    collection: rows.slice((currentPage - 1) * limitValue, currentPage * limitValue),
    metadata: {
      currentPage,
      limitValue,
      totalCount: rows.length,
      totalPages: Math.ceil(rows.length / limitValue),
    },
  };
};
