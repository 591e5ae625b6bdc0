interface Size {
  width: number;
  height: number;
}

/** The largest part from the middle of `picture` that has the shape of `target`. */
export function middleCrop(picture: Size, target: Size) {
  const scale = Math.min(picture.width / target.width, picture.height / target.height);
  const width = Math.floor(target.width * scale);
  const height = Math.floor(target.height * scale);
  return {
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
    width,
    height,
  };
}
