import { useIntl } from "react-intl";
import { ScrollView, View } from "react-native";
import { QUICK_CREATE_SAFE_AREA } from "@/components/BottomTabs";
import { Card, Content, Text } from "@/tessaline";
import { messages } from "./messages";
import { splitTranscript } from "./splitTranscript";

/** Lets the end scroll clear of the "+" button. */
const contentStyle = { paddingBottom: QUICK_CREATE_SAFE_AREA };

export function TranscriptTab({ transcript }: { transcript?: string | null }) {
	const { formatMessage } = useIntl();
	return (
		<ScrollView contentContainerStyle={contentStyle}>
			<Card>
				<Content>
					{transcript ? (
						splitTranscript(transcript, formatMessage).map(({ user, message }, index) => (
							<View key={index}>
								<Text emphasis="strong">{user}</Text>
								<Text level="textSupporting" selectable>
									{message}
								</Text>
							</View>
						))
					) : (
						<Text>{formatMessage(messages.noTranscriptAvailable)}</Text>
					)}
				</Content>
			</Card>
		</ScrollView>
	);
}
