import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";

/** For what can't wait on the phone until there is a network. */
export const showUnavailableNetworkAlert = (formatMessage: IntlShape["formatMessage"]): void =>
	alerts.alert(
		formatMessage(commonMessages.unavailableNetworkTitle),
		formatMessage(commonMessages.networkNeededMessage),
	);
