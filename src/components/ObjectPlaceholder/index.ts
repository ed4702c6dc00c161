export { ObjectPlaceholder } from "./ObjectPlaceholder";
