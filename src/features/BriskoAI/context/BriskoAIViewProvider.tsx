import { type PropsWithChildren, useMemo, useRef, useState } from "react";
import { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import {
	type BriskoAIView,
	BriskoAIViewContext,
	defaultBriskoAIView,
	type Modality,
	type ModalityUpdate,
} from "@/providers/BriskoAIView";
import { useUserContext } from "@/providers/User";
import { MODALITY_STORAGE_KEY, storage, storeOptional } from "@/utils/storage";

const isModality = (text: string | undefined): text is Modality =>
	text === "VOICE" || text === "TEXT";

type State = Pick<BriskoAIView, "isActive" | "modality" | "modalityTransitionReason" | "intent">;

/** Switching to voice keeps the last `modalityTransitionReason`; switching to text replaces it. */
function withModality(state: State, update: ModalityUpdate): State {
	storeOptional(MODALITY_STORAGE_KEY, update.modality);
	const { modality, modalityTransitionReason } = update;
	return modality === "TEXT"
		? { ...state, modality, modalityTransitionReason }
		: { ...state, modality };
}

const closed = { isActive: false, intent: AiAssistantConversationIntent.BUSINESS_COACHING };

/**
 * Provides the assistant's state. It is always mounted, and only its value changes at sign-in: adding or
 * removing a provider above the whole app would remount the app.
 */
export function BriskoAIViewProvider({ children }: PropsWithChildren) {
	const { id } = useUserContext().user;
	const { eligibleToUseVoiceAI } = useVoiceAIEligibility();
	const start = (): State & { userId?: string } => {
		const last = storage.readString(MODALITY_STORAGE_KEY);
		const usual = eligibleToUseVoiceAI ? "VOICE" : "TEXT";
		return { ...closed, userId: id, modality: isModality(last) ? last : usual };
	};
	const [state, setState] = useState(start);
	if (state.userId !== id) setState(start());

	const latest = useRef<State>(state);
	latest.current = state;
	const setters = useMemo(() => {
		const change = (next: State) => {
			latest.current = next;
			setState((now) => ({ ...next, userId: now.userId }));
		};
		const setModality: BriskoAIView["setModality"] = (update) =>
			change(
				withModality(
					latest.current,
					typeof update === "function" ? update(latest.current.modality) : update,
				),
			);
		const setActiveState: BriskoAIView["setActiveState"] = (request) => {
			const { modality, modalityTransitionReason } = latest.current;
			if (!request.active) {
				change({ ...withModality(latest.current, { modality }), ...closed });
				return;
			}
			const update = request.modalityUpdate ?? { modality, modalityTransitionReason };
			change({ ...withModality(latest.current, update), isActive: true, intent: request.intent });
		};
		return { setModality, setActiveState };
	}, []);

	const value = useMemo(() => {
		if (!id) return defaultBriskoAIView;
		const { isActive, modality, modalityTransitionReason, intent } = state;
		return { isActive, modality, modalityTransitionReason, intent, ...setters };
	}, [id, state, setters]);
	return <BriskoAIViewContext value={value}>{children}</BriskoAIViewContext>;
}
