export { cleanMessage, InputMessage, type InputMessageHandle } from "./InputMessage";
