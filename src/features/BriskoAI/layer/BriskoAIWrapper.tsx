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
import { Fading, type FadingLayer, useFadingLayer } from "./Fading";

/** The assistant above the app: the text chat covers it, while the card of a spoken conversation leaves it usable. */
export function BriskoAIWrapper() {
	const { isActive, intent, modality, setModality } = useBriskoAIView();
	const { voiceAIAvailable } = useVoiceAIEligibility();
	const isSpoken = modality === "VOICE" && voiceAIAvailable;
	const isGivenUp = isActive && modality === "VOICE" && !voiceAIAvailable;
	useEffect(() => {
		if (isGivenUp) setModality({ modality: "TEXT" });
	}, [isGivenUp, setModality]);
	const text = useFadingLayer(isActive && !isSpoken);
	const voice = useFadingLayer(isActive && isSpoken);
	return (
		<>
			{text.isMounted ? <TextLayer {...text} intent={intent} /> : null}
			{voice.isMounted ? <VoiceLayer {...voice} intent={intent} /> : null}
		</>
	);
}

interface TextLayerProps extends FadingLayer {
	intent: AiAssistantConversationIntent;
}

function TextLayer({ isShown, onHidden, intent }: TextLayerProps) {
	const { formatMessage } = useIntl();
	const layer = useRef<ViewInstance>(null);
	// Closing resets the intent, but the layer must keep its content while it fades out.
	const shownIntent = useRef(intent);
	if (isShown) shownIntent.current = intent;
	return (
		<Portal>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<Fading
					ref={layer}
					isShown={isShown}
					onHidden={onHidden}
					role="dialog"
					aria-modal
					aria-label={formatMessage(messages.briskoAILabel)}
					style={styles.layer}
				>
					<BriskoAILoader intent={shownIntent.current} />
				</Fading>
				{/* Mounted after the layer, since it needs the layer's ref. */}
				{isShown ? <InFront layer={layer} /> : null}
			</TessalineThemeContextProvider>
		</Portal>
	);
}

/** While mounted, everything below the layer is inaccessible, and the back button closes the assistant. */
function InFront({ layer }: { layer: React.RefObject<ViewInstance | null> }) {
	const { setActiveState } = useBriskoAIView();
	useModalLayer(layer, () => setActiveState({ active: false }));
	return null;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: "auto" } });
