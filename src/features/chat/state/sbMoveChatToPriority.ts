/** A position outside the list leaves it as it is. */
export function sbMoveChatToPriority<Channel>(channels: Channel[], position: number) {
  const moved = channels[position];
  return moved ? [moved, ...channels.filter((channel) => channel !== moved)] : channels;
}
