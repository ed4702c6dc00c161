/*
 * Prints the name of the current route in bold and the remaining route details as indented JSON,
 * with a fallback text when there is no name.
 */
import { ScrollView } from "react-native";
import { useRouteDetails } from "@/features/BriskoAI/voice/routeContext";
import { Content, Text } from "@/tessaline";

/** What the assistant knows of the open screen. */
export default function AssistantContext() {
	const { currentRouteName, ...details } = useRouteDetails();
	return (
		<ScrollView>
			<Content>
				<Text emphasis="strong">{currentRouteName ?? "No screen"}</Text>
				<Text>{JSON.stringify(details, null, 2)}</Text>
			</Content>
		</ScrollView>
	);
}
