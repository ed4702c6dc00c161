import { useEffect } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { power } from "@/platform/power";
import { FLAGS, useFlags } from "@/providers/FlagExperiment";
import { Announced, buildThemedStyles, IconButton, PressableRow, Text } from "@/tessaline";
import { navigateToStore } from "@/utils/store";
import { AIGradientContainer } from "../../components/AIGradientContainer";
import { messages } from "../../messages";
import type { MicStatus } from "../AudioManager";
import type { TaskQuestion } from "../events";
import { TaskQuestionPart } from "./TaskQuestionPart";

export interface VoiceState {
	audioStatus: MicStatus;
	/** "ready" once the assistant listens and knows the earlier conversation. */
	dataStatus: "loading" | "ready";
	isThinking: boolean;
	currentThinkingStep: string;
	question?: TaskQuestion;
	conversationLoading: boolean;
	/** Set if the earlier conversation couldn't be loaded. */
	conversationError?: Error;
}

interface VoiceAIHUDProps extends VoiceState {
	handleMuteToggle: () => void;
	handleTapToChat: () => void;
	handleClose: () => void;
}

/** The assistant's card during a spoken conversation: its state, and the buttons to mute, type or close. */
export function VoiceAIHUD({
	handleMuteToggle,
	handleTapToChat,
	handleClose,
	...state
}: VoiceAIHUDProps) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	useEffect(power.keepAwake, []);
	const { audioStatus, isThinking, question, conversationLoading, conversationError } = state;
	const isMuted = audioStatus === "muted";
	const hasMicrophone = isMuted || audioStatus === "listening";
	return (
		<View style={styles.shadow}>
			<AIGradientContainer
				animated={audioStatus === "listening" || isThinking || conversationLoading}
				radius={styles.corner.borderRadius}
				borderWidth={4}
			>
				<View style={styles.row}>
					<View style={styles.content}>
						<Text level="textSupporting" variation="subdued" selectable={false}>
							{formatMessage(messages.briskoAILabel)}
						</Text>
						<VoiceStateContent {...state} onTapToChat={handleTapToChat} />
						<AppVersionBanner />
					</View>
					{hasMicrophone && !conversationError ? (
						<IconButton
							name={isMuted ? "microphoneMuted" : "microphone"}
							color="text"
							testID="mute-button"
							accessibilityLabel={formatMessage(isMuted ? messages.unmute : messages.mute)}
							onPress={handleMuteToggle}
						/>
					) : null}
					<IconButton
						name="cross"
						color="text"
						testID="close-button"
						accessibilityLabel={formatMessage(messages.close)}
						onPress={handleClose}
					/>
				</View>
				{question ? <TaskQuestionPart key={question.task} {...question} /> : null}
			</AIGradientContainer>
		</View>
	);
}

/** A single line, so that the card's height never changes under a finger. */
function VoiceStateContent({
	audioStatus,
	dataStatus,
	isThinking,
	currentThinkingStep,
	onTapToChat,
}: VoiceState & { onTapToChat: () => void }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const renderLine = (text: string) => (
		<Announced>
			<Text emphasis="strong" maxLines="single" selectable={false}>
				{text}
			</Text>
		</Announced>
	);
	if (dataStatus === "loading") return renderLine(formatMessage(messages.loading));
	if (isThinking) return renderLine(currentThinkingStep);
	if (audioStatus === "muted") return renderLine(formatMessage(messages.muted));
	return (
		<PressableRow style={styles.type} onPress={onTapToChat}>
			{renderLine(formatMessage(messages.tapToChat))}
		</PressableRow>
	);
}

/** Shown when the app is too old for the assistant's newer abilities. */
function AppVersionBanner() {
	const { formatMessage } = useIntl();
	const { flagEnabled } = useFlags();
	if (!flagEnabled(FLAGS.BriskoAiVersionBanner)) return null;
	return (
		<>
			<Text level="textSupporting" variation="critical">
				{formatMessage(messages.limitedVersion)}
			</Text>
			<PressableRow onPress={() => void navigateToStore().catch(() => undefined)}>
				<Text level="textSupporting" variation="critical" underline="solid">
					{formatMessage(messages.updateVersion)}
				</Text>
			</PressableRow>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	shadow: {
		borderRadius: tokens["radius-large"],
		boxShadow: "0 0 4px rgba(0, 0, 0, 0.35)",
	},
	corner: { borderRadius: tokens["radius-large"] },
	row: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 66,
		paddingLeft: tokens["space-base"],
		paddingRight: tokens["space-smaller"],
		backgroundColor: tokens["color-surface"],
	},
	content: { flex: 1, justifyContent: "center", paddingVertical: tokens["space-small"] },
	type: { alignSelf: "flex-start" },
}));
