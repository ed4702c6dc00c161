export { isOtherTotal, readTotals } from "./readTotals";
export { useReadTotal } from "./useReadTotal";
