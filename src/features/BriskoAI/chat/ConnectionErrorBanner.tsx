import { useIntl } from "react-intl";
import { View } from "react-native";
import { useBriskoAIView } from "@/providers/BriskoAIView";
import { Content, Text } from "@/tessaline";
import { messages } from "../messages";

/** Explains why a user who chose voice sees the text chat. */
export function ConnectionErrorBanner() {
	const { formatMessage } = useIntl();
	const { modalityTransitionReason } = useBriskoAIView();
	if (modalityTransitionReason !== "CONNECTION_ERROR") return null;
	return (
		<View accessibilityRole="alert">
			<Content childSpacing="none">
				<Text variation="destructive">{formatMessage(messages.voiceUnavailable)}</Text>
				<Text variation="destructive">{formatMessage(messages.continueInTextChat)}</Text>
			</Content>
		</View>
	);
}
