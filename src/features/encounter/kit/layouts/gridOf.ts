/** Arranges the users in rows that nearly form a square: wider than high in a wide area, else higher than wide. */
export function gridOf<User>(users: User[], area: { width: number; height: number }) {
  const short = Math.round(Math.sqrt(users.length));
  const long = Math.ceil(users.length / short);
  const perRow = area.width > area.height + 100 ? long : short;
  const rows: User[][] = [];
  for (let start = 0; start < users.length; start += perRow) rows.push(users.slice(start, start + perRow));
  return rows;
}
