export { IconContainer } from "./IconContainer";
