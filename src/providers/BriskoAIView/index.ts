export {
	type BriskoAIView,
	BriskoAIViewContext,
	defaultBriskoAIView,
	type Modality,
	type ModalityUpdate,
	useBriskoAIView,
} from "./BriskoAIViewContext";
