import { useIntl } from "react-intl";
import { Button, Heading, Text } from "@/tessaline";
import { SettingsBand } from "../SettingsBand";
import { messages } from "./messages";

export function DisableBriskoPayments({ handleDisablePress }: { handleDisablePress: () => void }) {
	const { formatMessage } = useIntl();
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.disableBriskoPaymentsTitle)}</Heading>
			<Text>{formatMessage(messages.disableBriskoPaymentsBody)}</Text>
			<Button
				label={formatMessage(messages.disableButtonLabel)}
				variation="destructive"
				type="secondary"
				size="small"
				fullWidth={false}
				onPress={handleDisablePress}
			/>
		</SettingsBand>
	);
}
