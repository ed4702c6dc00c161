export { useScreenLoadProfiling } from "./useScreenLoadProfiling";
