export { BriskoAIViewProvider } from "./BriskoAIViewProvider";
export { useVoiceAIEligibility } from "./useVoiceAIEligibility";
