export { pause } from "./pause";
