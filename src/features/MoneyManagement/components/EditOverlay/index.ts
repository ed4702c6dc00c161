export { EditOverlay } from "./EditOverlay";
