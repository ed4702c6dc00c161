import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { StatusLabel } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	/** "waiting" until the service has answered, "unkept" if the phone was too full for it, "failed" when it is refused. */
	state: "waiting" | "unkept" | "failed";
}

/** Shows on a record that was created on the phone whether it has been sent. */
export function SendState({ state }: Props) {
	const { formatMessage } = useIntl();
	return (
		<StatusLabel
			alignment="start"
			status={state === "waiting" ? "inactive" : "critical"}
			text={formatMessage(state === "unkept" ? commonMessages.phoneIsFull : messages[state])}
		/>
	);
}
