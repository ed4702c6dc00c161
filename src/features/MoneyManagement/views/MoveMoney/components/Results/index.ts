export { Results } from "./Results";
