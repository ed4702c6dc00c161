export { CheckingLine } from "./CheckingLine";
