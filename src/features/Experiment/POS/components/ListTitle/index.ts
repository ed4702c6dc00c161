export { ListTitle } from "./ListTitle";
