export { messages as unansweredMessages } from "./messages";
