export { useVoiceAIEligibility } from "./useVoiceAIEligibility";
