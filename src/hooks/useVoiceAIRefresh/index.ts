export { useVoiceAIRefresh } from "./useVoiceAIRefresh";
