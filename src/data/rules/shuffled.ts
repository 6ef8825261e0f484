/** The same answers in a random order, the last one ("Other") still last. */
export const shuffled = <Answer>(answers: readonly Answer[]) => [
  ...answers
    .slice(0, -1)
    .map((answer) => ({ answer, order: Math.random() }))
    .sort((one, other) => one.order - other.order)
    .map(({ answer }) => answer),
  ...answers.slice(-1),
];
