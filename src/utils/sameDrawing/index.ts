export { isSameDrawing } from "./isSameDrawing";
