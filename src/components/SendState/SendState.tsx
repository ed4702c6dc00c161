import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { StatusLabel } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	/** "waiting" until the service has answered, "onlyInMemory" if the phone was too full for it, "failed" when it is refused. */
	state: "waiting" | "onlyInMemory" | "failed";
}

const texts = {
	waiting: messages.waiting,
	onlyInMemory: commonMessages.phoneIsFull,
	failed: messages.failed,
};

/** Shows on a record that was created on the phone whether it has been sent. */
export function SendState({ state }: Props) {
	const { formatMessage } = useIntl();
	return (
		<StatusLabel
			alignment="start"
			status={state === "waiting" ? "inactive" : "critical"}
			text={formatMessage(texts[state])}
		/>
	);
}
