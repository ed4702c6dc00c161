import { useIntl } from "react-intl";
import { View } from "react-native";
import { PressableLine } from "@/components/PressableLine";
import { commonMessages } from "@/intl";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { buildThemedStyles, Text } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	/** Whether the phone knows a part of the day. */
	hasEntries: boolean;
	refetch: () => unknown;
}

/** Shown above the entries that the phone knows if the day couldn't be loaded. */
export function DayNotLoaded({ hasEntries, refetch }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	// Offline, the app shows a banner, and the day is fetched automatically on reconnection.
	const isOnline = useIsDeviceOnline();
	const text = formatMessage(hasEntries ? messages.restNotLoaded : messages.dayNotLoaded);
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
