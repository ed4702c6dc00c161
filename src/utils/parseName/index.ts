export { parseName } from "./parseName";
