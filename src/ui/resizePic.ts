/** What changes: the size at which a picture is drawn. */
interface Sized {
  width: number;
  height: number;
}

/** How much of a box's size a picture must fill not to look lost in it. */
const leastShare = 0.6;
/** Free room beside a wide picture. */
const sideRoom = 55;

/** Fits a picture into a box. Thumbnails are only made smaller; anything else also grows when it would look lost. */
export function resizePic(picture: Sized, key: string, width: number, height: number): void {
  if (key.includes('thumbnail')) {
    resizePicture(picture, width, height);
    return;
  }
  const tooLarge = picture.width > width || picture.height > height;
  const tooSmall = picture.width < width * leastShare || picture.height < height * leastShare;
  if (!tooLarge && !tooSmall) return;
  const factor = picture.width >= picture.height ? (width - sideRoom) / picture.width : height / picture.height;
  picture.width *= factor;
  picture.height *= factor;
}

/** Shrinks a picture until it fits into a box. */
export function resizePicture(picture: Sized, width: number, height: number): void {
  if (picture.width >= width) {
    picture.height = Math.round((picture.height * width) / picture.width);
    picture.width = width;
  }
  if (picture.height >= height) {
    picture.width = Math.round((picture.width * height) / picture.height);
    picture.height = height;
  }
}
