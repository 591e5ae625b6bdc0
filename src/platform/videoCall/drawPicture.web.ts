import { COLORS } from '@/foundation/theme';

const REDRAW_MS = 250;

/** The picture that a window sends if it gets no camera. A dot goes round, to show that the picture is live. */
export function drawPicture() {
  const canvas = document.createElement('canvas');
  canvas.width = 360;
  canvas.height = 640;
  const pen = canvas.getContext('2d')!;

  function disc(x: number, y: number, radius: number, colour: string) {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.arc(x, y, radius, 0, 2 * Math.PI);
    pen.fill();
  }
  function draw() {
    pen.fillStyle = COLORS.SECONDARY;
    pen.fillRect(0, 0, canvas.width, canvas.height);
    disc(180, 520, 150, COLORS.TERNARY);
    disc(180, 270, 80, COLORS.TERNARY);
    const angle = (Date.now() / 4000) * 2 * Math.PI;
    disc(180 + 110 * Math.cos(angle), 270 + 110 * Math.sin(angle), 10, COLORS.WHITE);
  }

  draw();
  const track = canvas.captureStream().getVideoTracks()[0]!;
  const drawing = setInterval(draw, REDRAW_MS);
  return {
    track,
    stop() {
      clearInterval(drawing);
      track.stop();
    },
  };
}
