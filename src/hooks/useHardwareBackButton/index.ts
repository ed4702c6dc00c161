export { useHardwareBackButton } from "./useHardwareBackButton";
