export { useNativeListenerSetup } from "./useNativeListenerSetup";
