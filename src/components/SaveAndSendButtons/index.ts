export { SaveAndSendButtons } from "./SaveAndSendButtons";
