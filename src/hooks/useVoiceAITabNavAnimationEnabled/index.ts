export { useVoiceAITabNavAnimationEnabled } from "./useVoiceAITabNavAnimationEnabled";
