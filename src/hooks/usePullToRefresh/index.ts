export { refreshControl } from "./refreshControl";
export { usePullToRefresh } from "./usePullToRefresh";
