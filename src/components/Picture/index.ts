export { Picture } from "./Picture";
export type { Shape } from "./Picture.types";
export { box, circle } from "./paths";
