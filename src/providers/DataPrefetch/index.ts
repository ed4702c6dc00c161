export { DataPrefetchProvider } from "./DataPrefetchProvider";
