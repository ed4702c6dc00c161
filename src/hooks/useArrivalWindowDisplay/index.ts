export { useArrivalWindowDisplay } from "./useArrivalWindowDisplay";
