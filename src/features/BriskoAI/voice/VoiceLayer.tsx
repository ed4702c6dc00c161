import { type ComponentType, useEffect, useLayoutEffect, useState } from "react";
import { useIntl } from "react-intl";
import { Platform } from "react-native";
import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { showVoiceCardHeight, useBriskoAIView } from "@/providers/BriskoAIView";
import {
	buildThemedStyles,
	Portal,
	TessalineThemeContextProvider,
	useStatusBarHeight,
} from "@/tessaline";
import { recordError } from "@/utils/logging";
import { type FadingLayer, FadingView } from "../layer/FadingView";
import { getRecentSpokenConversation } from "../layer/recentSpokenConversation";
import { useConversationHistory } from "../layer/useConversationHistory";
import { messages } from "../messages";
import { VoiceAIHUD } from "./hud/VoiceAIHUD";
import type { VoiceControls } from "./session/VoiceAILoader";
import type { VoiceSessionProps } from "./session/VoiceSession";

const CARD_MARGIN = 8;
/** At the default text size. Known in advance, so that the screens move in the same frame. */
const CARD_HEIGHT = 74;

const startingControls: VoiceControls = {
	audioStatus: "off",
	dataStatus: "loading",
	isThinking: false,
	currentThinkingStep: "",
	conversationLoading: true,
	handleMuteToggle: () => undefined,
	handleTapToChat: () => undefined,
	handleClose: () => undefined,
};

interface VoiceLayerProps extends FadingLayer {
	intent: AiAssistantConversationIntent;
}

/**
 * The spoken conversation, as a card above the screens, which stay usable. Only the card fades out: the
 * conversation ends at once, and with it the microphone.
 */
export function VoiceLayer({ intent, ...layer }: VoiceLayerProps) {
	const [controls, setControls] = useState(startingControls);
	return (
		<Portal onTop>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<VoiceCard {...layer} controls={controls} />
				{layer.isVisible ? (
					<VoiceConversation intent={intent} onControlsChange={setControls} />
				) : null}
			</TessalineThemeContextProvider>
		</Portal>
	);
}

function VoiceCard({ controls, ...layer }: FadingLayer & { controls: VoiceControls }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const top = useStatusBarHeight() + CARD_MARGIN;
	const [height, setHeight] = useState(top + CARD_HEIGHT + CARD_MARGIN);
	const { isVisible } = layer;
	useLayoutEffect(() => {
		showVoiceCardHeight(isVisible ? height : 0);
		return () => showVoiceCardHeight(0);
	}, [isVisible, height]);
	return (
		<FadingView
			{...layer}
			role="region"
			aria-label={formatMessage(messages.briskoAILabel)}
			style={[styles.layer, { paddingTop: top }, Platform.OS === "ios" && styles.shade]}
			onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
		>
			<VoiceAIHUD {...controls} />
		</FadingView>
	);
}

interface VoiceConversationProps {
	intent: AiAssistantConversationIntent;
	/** Receives what the card shows. */
	onControlsChange: (controls: VoiceControls) => void;
}

/** The card appears at once. The conversation's code is loaded when it is first needed. */
function VoiceConversation({ intent, onControlsChange }: VoiceConversationProps) {
	const { setActiveState, setModality } = useBriskoAIView();
	const fetchedHistory = useConversationHistory({ intent, modality: "VOICE" });
	// If the user reopens the assistant at once, the phone's copy is used: the service may lack the last words.
	const [spokenConversation] = useState(() => getRecentSpokenConversation(intent));
	const history = spokenConversation
		? { data: spokenConversation.history, loading: false, error: undefined }
		: fetchedHistory;
	const [Session, setSession] = useState<ComponentType<VoiceSessionProps>>();
	useLayoutEffect(
		() =>
			onControlsChange({
				...startingControls,
				handleClose: () => setActiveState({ active: false }),
			}),
		[onControlsChange, setActiveState],
	);
	useEffect(() => {
		let isMounted = true;
		import("./session").then(
			({ VoiceSession }) => {
				if (isMounted) setSession(() => VoiceSession);
			},
			(error) => {
				recordError(error);
				if (isMounted)
					setModality({ modality: "TEXT", modalityTransitionReason: "CONNECTION_ERROR" });
			},
		);
		return () => {
			isMounted = false;
		};
	}, [setModality]);
	return Session ? (
		<Session intent={intent} history={history} onControlsChange={onControlsChange} />
	) : null;
}

const useStyles = buildThemedStyles((tokens) => ({
	layer: {
		position: "absolute",
		top: 0,
		left: 0,
		right: 0,
		paddingHorizontal: tokens["space-base"],
		paddingBottom: CARD_MARGIN,
		pointerEvents: "box-none",
	},
	shade: {
		experimental_backgroundImage: `linear-gradient(${tokens["color-surface--background"]}33, ${tokens["color-surface--background"]}00)`,
	},
}));
