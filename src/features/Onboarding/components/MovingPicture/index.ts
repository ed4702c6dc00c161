export { MovingPicture, type Part } from "./MovingPicture";
