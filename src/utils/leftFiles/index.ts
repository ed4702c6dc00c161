export { clearLeftFiles } from "./clearLeftFiles";
