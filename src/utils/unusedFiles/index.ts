export { deleteUnusedFiles } from "./deleteUnusedFiles";
