import { useIntl } from "react-intl";
import { Announced, Text } from "@/tessaline";
import { useIsChecking } from "@/utils/sentOnce";
import { messages } from "./messages";

/** Says why a button stays busy. For as long as something is being sent from the place that shows it. */
export function CheckingLine() {
	const { formatMessage } = useIntl();
	const isChecking = useIsChecking();
	return (
		<Announced>
			{isChecking && (
				<Text level="textSupporting" align="center">
					{formatMessage(messages.checking)}
				</Text>
			)}
		</Announced>
	);
}
