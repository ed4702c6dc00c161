export {
	type BriskoAIView,
	BriskoAIViewContext,
	defaultBriskoAIView,
	type Modality,
	type ModalityUpdate,
	useBriskoAIView,
	useIsTextChatOpen,
} from "./BriskoAIViewContext";
export { showVoiceCardHeight, useVoiceCardHeight } from "./voiceCardHeight";
