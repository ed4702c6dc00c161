/*
 * Shows a card header with an arrow that leads to the details of a request. Only the request's id
 * is handed to the route. The surrounding view carries the accessibility label and the space below
 * the card.
 */
import { useIntl } from "react-intl";
import { View } from "react-native";
import { open, REQUEST_DETAILS_ROUTE } from "@/navigation/routes";
import { buildThemedStyles, Card } from "@/tessaline";
import { messages } from "./messages";

/** Above the form for work that a client has requested: opens the request. */
export function RequestDetailsCard({ requestId }: { requestId: string }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	return (
		<View
			accessibilityLabel={formatMessage(messages.requestDetailsA11YLabel)}
			importantForAccessibility="no"
			style={styles.band}
		>
			<Card
				header={{
					title: formatMessage(messages.requestDetailsTitle),
					actionItem: { iconName: "longArrowRight" },
					onPress: () => open(REQUEST_DETAILS_ROUTE, { requestId }),
				}}
			/>
		</View>
	);
}

/**
 * Can stand below the component because it is read only on rendering, when the module has already
 * been evaluated.
 */
const useStyles = buildThemedStyles((tokens) => ({
	band: { marginBottom: tokens["space-small"] },
}));
