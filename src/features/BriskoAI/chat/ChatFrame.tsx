import type { ReactNode } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useVoiceAIEligibility } from "@/hooks/useVoiceAIEligibility";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { buildThemedStyles, IconButton, PressableRow, Text, useStatusBarHeight } from "@/tessaline";
import { messages } from "../messages";

/** The assistant's name, a button to switch to voice, and one to close. */
function ChatHeader() {
	const { formatMessage } = useIntl();
	const { canUseVoiceAI } = useVoiceAIEligibility();
	const { setActiveState, setModality } = useBriskoAIView();
	const statusBarHeight = useStatusBarHeight();
	const styles = useStyles();
	const switchToVoice = () => setModality({ modality: "VOICE" });
	return (
		<View style={[styles.header, { paddingTop: statusBarHeight }]}>
			{canUseVoiceAI ? (
				<PressableRow
					testID="header-title-voice-toggle-button"
					style={styles.press}
					onPress={switchToVoice}
				>
					<HeaderTitle />
				</PressableRow>
			) : (
				<HeaderTitle />
			)}
			<View style={styles.actions}>
				{canUseVoiceAI ? (
					<PressableRow
						testID="voice-toggle-button"
						accessibilityLabel={formatMessage(messages.tapToVoice)}
						style={styles.toggle}
						onPress={switchToVoice}
					>
						<Waveform />
					</PressableRow>
				) : null}
				<IconButton
					name="cross"
					color="text"
					testID="close-button"
					accessibilityLabel={formatMessage(messages.close)}
					onPress={() => setActiveState({ active: false })}
				/>
			</View>
		</View>
	);
}

function HeaderTitle() {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<View style={styles.title}>
			<Text emphasis="strong" selectable={false}>
				{formatMessage(messages.briskoAILabel)}
			</Text>
			<View style={styles.pill}>
				<Text level="textSupporting" variation="subdued" selectable={false}>
					{formatMessage(messages.betaFlag)}
				</Text>
			</View>
		</View>
	);
}

/** An icon for voice: four bars on a disc. */
function Waveform() {
	const styles = useStyles();
	return (
		<View style={styles.disc}>
			{[8, 20, 12, 8].map((height, index) => (
				<View key={index} style={[styles.bar, { height }]} />
			))}
		</View>
	);
}

/** The chat's header with any content below it, e.g. an error. */
export function ChatFrame({ children }: { children: ReactNode }) {
	const styles = useStyles();
	return (
		<View style={styles.screen}>
			<ChatHeader />
			<View style={styles.body}>{children}</View>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	screen: { flex: 1, backgroundColor: tokens["color-surface--background"] },
	body: { flex: 1, overflow: "hidden" },
	header: {
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "space-between",
		paddingLeft: tokens["space-base"],
		paddingRight: tokens["space-smaller"],
	},
	press: { minHeight: 44, justifyContent: "center" },
	title: { flexDirection: "row", alignItems: "center", gap: tokens["space-small"] },
	pill: {
		paddingVertical: tokens["space-smallest"],
		paddingHorizontal: tokens["space-small"],
		borderRadius: tokens["radius-circle"],
		backgroundColor: tokens["color-greyBlue--lightest"],
	},
	actions: {
		flexDirection: "row",
		alignItems: "center",
		minHeight: 56,
		gap: tokens["space-small"],
	},
	toggle: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
	disc: {
		width: 36,
		height: 36,
		flexDirection: "row",
		alignItems: "center",
		justifyContent: "center",
		gap: 2,
		borderRadius: 18,
		backgroundColor: tokens["color-text"],
	},
	bar: { width: 3, borderRadius: 1.5, backgroundColor: tokens["color-text--reverse"] },
}));
