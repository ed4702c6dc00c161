import { type ComponentType, useCallback, useEffect, useLayoutEffect, useState } from "react";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import type { AiAssistantConversationIntent } from "@/graphql/enums";
import { showVoiceCardHeight, useBriskoAIView } from "@/providers/BriskoAIView";
import { Portal, TessalineThemeContextProvider, tokens, useWindowTop } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { recentTalk } from "../layer/recentTalk";
import { useConversationHistory } from "../layer/useConversationHistory";
import { messages } from "../messages";
import { VoiceAIHUD } from "./hud/VoiceAIHUD";
import type { VoiceControls } from "./session/VoiceAILoader";
import type { VoiceSessionProps } from "./session/VoiceSession";

const MARGIN = 8;
/** In the usual text size. The screens make room in the frame in which the card appears. */
const CARD_HEIGHT = 74;

const starting: Omit<VoiceControls, "handleClose"> = {
	audioStatus: "off",
	dataStatus: "loading",
	isThinking: false,
	currentThinkingStep: "",
	conversationLoading: true,
	handleMuteToggle: () => undefined,
	handleTapToChat: () => undefined,
};

/**
 * The spoken conversation, as a card above the screens, which stay usable. The card stands at once; what the
 * conversation itself needs loads when somebody talks for the first time.
 */
export function VoiceLayer({ intent }: { intent: AiAssistantConversationIntent }) {
	const { formatMessage } = useIntl();
	const top = useWindowTop();
	const { setActiveState, setModality } = useBriskoAIView();
	const stored = useConversationHistory({ intent, modality: "VOICE" });
	// Whoever opens it again at once goes on where he was, though the service may not have the last words yet.
	const [talk] = useState(() => recentTalk(intent));
	const history = talk ? { data: talk.history, loading: false, error: undefined } : stored;
	const [Session, setSession] = useState<ComponentType<VoiceSessionProps>>();
	const [height, setHeight] = useState(CARD_HEIGHT);
	const close = useCallback(() => setActiveState({ active: false }), [setActiveState]);
	const [controls, setControls] = useState<VoiceControls>({ ...starting, handleClose: close });

	useEffect(() => {
		let isMounted = true;
		import("./session").then(
			({ VoiceSession }) => isMounted && setSession(() => VoiceSession),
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

	const above = top + MARGIN;
	useLayoutEffect(() => {
		showVoiceCardHeight(above + height + MARGIN);
		return () => showVoiceCardHeight(0);
	}, [above, height]);

	return (
		<Portal onTop>
			<TessalineThemeContextProvider dangerouslyOverrideTheme="dark">
				<View
					role="region"
					aria-label={formatMessage(messages.briskoAILabel)}
					style={[styles.card, { top: above }]}
					onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
				>
					<VoiceAIHUD {...controls} />
				</View>
				{Session ? <Session intent={intent} history={history} show={setControls} /> : null}
			</TessalineThemeContextProvider>
		</Portal>
	);
}

const styles = StyleSheet.create({
	card: {
		position: "absolute",
		left: tokens["space-base"],
		right: tokens["space-base"],
		pointerEvents: "auto",
	},
});
