export { useJobFormsEnabled } from "./useJobFormsEnabled";
