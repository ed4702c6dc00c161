export { InputMessage, type InputMessageHandle } from "./InputMessage";
