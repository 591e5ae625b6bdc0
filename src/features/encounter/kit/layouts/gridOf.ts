/** Deals the users out row by row, in a shape near a square that lies or stands as the area does. */
export function gridOf<User>(users: User[], area: { width: number; height: number }) {
  const short = Math.round(Math.sqrt(users.length));
  const long = Math.ceil(users.length / short);
  const perRow = area.width > area.height + 100 ? long : short;
  const rows: User[][] = [];
  for (let start = 0; start < users.length; start += perRow) rows.push(users.slice(start, start + perRow));
  return rows;
}
