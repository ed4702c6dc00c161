export { usePatience } from "./usePatience";
