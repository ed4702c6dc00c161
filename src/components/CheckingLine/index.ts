export { CheckingLine } from "./CheckingLine";
export { messages as checkingMessages } from "./messages";
