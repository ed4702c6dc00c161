export { useGetTapToPayEnabled } from "./useGetTapToPayEnabled";
