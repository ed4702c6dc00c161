import { useIntl } from "react-intl";
import { View } from "react-native";
import { PressableLine } from "@/components/PressableLine";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

/** Tells that the service couldn't be asked, above what the phone itself knows of the day. */
export function DayNotLoaded({
	isPartKnown,
	refetch,
}: {
	isPartKnown: boolean;
	refetch: () => unknown;
}) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Without a network the app says so by itself, and the day is fetched when there is one again.
	const isOnline = useIsDeviceOnline();
	const text = formatMessage(isPartKnown ? messages.restNotLoaded : messages.dayNotLoaded);
	return (
		<View style={styles.line}>
			{isOnline ? (
				<PressableLine
					text={`${text}. `}
					action={formatMessage(commonMessages.tryAgain)}
					onPress={() => void refetch()}
				/>
			) : (
				<Text variation="subdued" align="center">
					{text}
				</Text>
			)}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	line: { paddingHorizontal: 18, paddingTop: tokens["space-base"] },
}));
