export { RequestFormSectionEdit } from "./RequestFormSectionEdit";
