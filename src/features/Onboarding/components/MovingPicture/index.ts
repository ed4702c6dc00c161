export { MovingPicture, type PicturePart } from "./MovingPicture";
