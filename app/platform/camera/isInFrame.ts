export interface Size {
  width: number
  height: number
}

/** Whether a point of a picture lies in the frame in its middle. */
export const isInFrame = ({ x, y }: { x: number; y: number }, picture: Size, frame: Size) =>
  Math.abs(x - picture.width / 2) <= frame.width / 2 && Math.abs(y - picture.height / 2) <= frame.height / 2
