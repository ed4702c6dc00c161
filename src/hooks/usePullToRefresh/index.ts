export { usePullToRefresh } from "./usePullToRefresh";
