/** "No spots found", "1 spot found". */
export const countTitle = (count = 0) => `${count || 'No'} ${count === 1 ? 'spot' : 'spots'} found`;
