export { Slide } from "./Slide";
