export { CongratulationOverlay } from "./CongratulationOverlay";
export { useCongratulation } from "./useCongratulation";
