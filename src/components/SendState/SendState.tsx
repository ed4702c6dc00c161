import { useIntl } from "react-intl";
import { StatusLabel } from "@/tessaline";
import { messages } from "./messages";

interface Props {
	/** "waiting" until the service has answered, "failed" when it refuses. */
	state: "waiting" | "failed";
}

/** Says on anything that was made on the phone how far it has come. */
export function SendState({ state }: Props) {
	const { formatMessage } = useIntl();
	return (
		<StatusLabel
			alignment="start"
			status={state === "waiting" ? "inactive" : "critical"}
			text={formatMessage(messages[state])}
		/>
	);
}
