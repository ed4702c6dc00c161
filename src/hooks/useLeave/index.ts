export { useLeave } from "./useLeave";
