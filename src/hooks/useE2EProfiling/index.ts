export { useE2EProfiling } from "./useE2EProfiling";
