export { RequestTitleEdit } from "./RequestTitleEdit";
