export { InputMessage, type InputMessageHandle, type InputMessageProps } from "./InputMessage";
