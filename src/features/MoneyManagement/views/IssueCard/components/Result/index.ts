export { messages as outcomeMessages } from "./messages";
export { Result } from "./Result";
