/** Moves a channel to the front. A position outside the list changes nothing. */
export function sbMoveChatToPriority<Channel>(channels: Channel[], position: number) {
  const moved = channels[position];
  return moved ? [moved, ...channels.filter((channel) => channel !== moved)] : channels;
}
