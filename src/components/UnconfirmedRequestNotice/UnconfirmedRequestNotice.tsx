import { useIntl } from "react-intl";
import { Announced, Text } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { messages } from "./messages";

/** Explains why a button stays busy while the result of a request is being checked. */
export function UnconfirmedRequestNotice() {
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
