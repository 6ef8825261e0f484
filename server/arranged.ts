/** One entry of an ordered list, which clients send whole. */
export interface ListItem {
  id?: string | null;
  ordinal?: number | null;
  _destroy?: boolean | null;
}

/** The rows in the order sent; those that the list doesn't name stay behind the others. */
export const arranged = <Row extends { id: string }>(rows: readonly Row[], list: readonly ListItem[]) => {
  const sent = ({ id }: Row) => list.find((item) => item.id === id);
  const place = (row: Row) => sent(row)?.ordinal ?? rows.length;
  return rows.filter((row) => !sent(row)?._destroy).sort((one, other) => place(one) - place(other));
};
