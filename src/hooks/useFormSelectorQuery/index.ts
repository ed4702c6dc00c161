export { useFormSelectorQuery } from "./useFormSelectorQuery";
