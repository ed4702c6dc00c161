import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Easing, Platform, StyleSheet, type View } from "react-native";
import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { Portal, TessalineThemeContextProvider, useFrontLayer } from "@/tessaline";
import { messages } from "../messages";
import { VoiceLayer } from "../voice/VoiceLayer";
import { BriskoAILoader } from "./BriskoAILoader";

const FADE = 200;

/** The assistant over the app: the text chat covers it, the card of a spoken conversation leaves it usable. */
export function BriskoAIWrapper() {
	const { isActive, intent, modality, setModality } = useBriskoAIView();
	const { voiceAIAvailable } = useVoiceAIEligibility();
	const isSpoken = modality === "VOICE" && voiceAIAvailable;
	const isGivenUp = isActive && modality === "VOICE" && !voiceAIAvailable;
	useEffect(() => {
		if (isGivenUp) setModality({ modality: "TEXT" });
	}, [isGivenUp, setModality]);
	return (
		<>
			<TextLayer isShown={isActive && !isSpoken} intent={intent} />
			{isActive && isSpoken ? <VoiceLayer intent={intent} /> : null}
		</>
	);
}

interface TextLayerProps {
	isShown: boolean;
	intent: AiAssistantConversationIntent;
}

/** It fades in and out, and is there no longer than it shows. */
function TextLayer({ isShown, intent }: TextLayerProps) {
	const [isMounted, setIsMounted] = useState(isShown);
	if (isShown && !isMounted) setIsMounted(true);
	// Closing takes the intent back: what fades away keeps what it showed.
	const shownIntent = useRef(intent);
	if (isShown) shownIntent.current = intent;
	if (!isMounted) return null;
	return (
		<Portal>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<FadingLayer isShown={isShown} onHidden={() => setIsMounted(false)}>
					<BriskoAILoader intent={shownIntent.current} />
				</FadingLayer>
			</TessalineThemeContextProvider>
		</Portal>
	);
}

interface FadingLayerProps {
	isShown: boolean;
	onHidden: () => void;
	children: React.ReactNode;
}

function FadingLayer({ isShown, onHidden, children }: FadingLayerProps) {
	const { formatMessage } = useIntl();
	const layer = useRef<View>(null);
	const opacity = useRef(new Animated.Value(0)).current;
	// biome-ignore lint/correctness/useExhaustiveDependencies: only a change of what is wanted moves it
	useEffect(() => {
		const fade = Animated.timing(opacity, {
			toValue: isShown ? 1 : 0,
			duration: FADE,
			easing: Easing.ease,
			useNativeDriver: Platform.OS !== "web",
			isInteraction: false,
		});
		fade.start(({ finished }) => {
			if (finished && !isShown) onHidden();
		});
		return () => fade.stop();
	}, [isShown]);
	return (
		<>
			<Animated.View
				ref={layer}
				role="dialog"
				aria-modal
				aria-label={formatMessage(messages.briskoAILabel)}
				// What fades away takes no touch from the screen that is there already.
				style={[styles.layer, { opacity, pointerEvents: isShown ? "auto" : "none" }]}
			>
				{children}
			</Animated.View>
			{/* After the layer, which has to be there first. */}
			{isShown ? <InFront layer={layer} /> : null}
		</>
	);
}

/** While it is there, nothing under the layer can be reached, and the back button closes the assistant. */
function InFront({ layer }: { layer: React.RefObject<View | null> }) {
	const { setActiveState } = useBriskoAIView();
	useFrontLayer(layer, () => setActiveState({ active: false }));
	return null;
}

const styles = StyleSheet.create({ layer: StyleSheet.absoluteFill });
