export { Picture, type PictureState } from "./Picture";
