export { Picture } from "./Picture";
export type { PictureProps, Shape } from "./Picture.types";
export { box, circle } from "./paths";
