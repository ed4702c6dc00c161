export { ManualConnectionLoader as ManualConnection } from "./ManualConnectionLoader";
