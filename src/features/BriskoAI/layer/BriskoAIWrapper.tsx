import { useEffect, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { Animated, Easing, Platform, StyleSheet, type View } from "react-native";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { Portal, TessalineThemeContextProvider, useFrontLayer } from "@/tessaline";
import { messages } from "../messages";
import { BriskoAILoader } from "./BriskoAILoader";

const FADE = 200;

/** The assistant's layer over the whole app. It fades in and out, and is there no longer than it shows. */
export function BriskoAIWrapper() {
	const { isActive, intent } = useBriskoAIView();
	const [isMounted, setIsMounted] = useState(isActive);
	if (isActive && !isMounted) setIsMounted(true);
	// Closing takes the intent back: what fades away keeps what it showed.
	const shownIntent = useRef(intent);
	if (isActive) shownIntent.current = intent;
	if (!isMounted) return null;
	return (
		<Portal>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<FadingLayer isShown={isActive} onHidden={() => setIsMounted(false)}>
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
