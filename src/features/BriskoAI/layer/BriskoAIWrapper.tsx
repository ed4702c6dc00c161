import { useEffect, useRef } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, type ViewInstance } from "react-native";
import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { Portal, TessalineThemeContextProvider, useModalLayer } from "@/tessaline";
import { messages } from "../messages";
import { VoiceLayer } from "../voice/VoiceLayer";
import { BriskoAILoader } from "./BriskoAILoader";
import { type FadingLayer, FadingView, useFadingLayer } from "./FadingView";

/** The assistant above the app: the text chat covers it, while the card of a spoken conversation leaves it usable. */
export function BriskoAIWrapper() {
	const { isActive, intent, modality, setModality } = useBriskoAIView();
	const { voiceAIAvailable } = useVoiceAIEligibility();
	const isVoiceActive = modality === "VOICE" && voiceAIAvailable;
	const isVoiceUnavailable = isActive && modality === "VOICE" && !voiceAIAvailable;
	useEffect(() => {
		if (isVoiceUnavailable) setModality({ modality: "TEXT" });
	}, [isVoiceUnavailable, setModality]);
	const textLayer = useFadingLayer(isActive && !isVoiceActive);
	const voiceLayer = useFadingLayer(isActive && isVoiceActive);
	return (
		<>
			{textLayer.isMounted ? <TextLayer {...textLayer} intent={intent} /> : null}
			{voiceLayer.isMounted ? <VoiceLayer {...voiceLayer} intent={intent} /> : null}
		</>
	);
}

interface TextLayerProps extends FadingLayer {
	intent: AiAssistantConversationIntent;
}

function TextLayer({ isVisible, onHidden, intent }: TextLayerProps) {
	const { formatMessage } = useIntl();
	const layerRef = useRef<ViewInstance>(null);
	// Closing resets the intent, but the layer must keep its content while it fades out.
	const visibleIntentRef = useRef(intent);
	if (isVisible) visibleIntentRef.current = intent;
	return (
		<Portal>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<FadingView
					ref={layerRef}
					isVisible={isVisible}
					onHidden={onHidden}
					role="dialog"
					aria-modal
					aria-label={formatMessage(messages.briskoAILabel)}
					style={styles.layer}
				>
					<BriskoAILoader intent={visibleIntentRef.current} />
				</FadingView>
				{/* Mounted after the layer, since it needs the layer's ref. */}
				{isVisible ? <ModalLayer layerRef={layerRef} /> : null}
			</TessalineThemeContextProvider>
		</Portal>
	);
}

/** While mounted, everything below the layer is inaccessible, and the back button closes the assistant. */
function ModalLayer({ layerRef }: { layerRef: React.RefObject<ViewInstance | null> }) {
	const { setActiveState } = useBriskoAIView();
	useModalLayer(layerRef, () => setActiveState({ active: false }));
	return null;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "auto" } });
