export { HeaderActionButtons } from "./HeaderActionButtons";
