export { useFetchNewest } from "./useFetchNewest";
