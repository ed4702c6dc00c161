export { CardManagement } from "./CardManagement";
