import type { IntlShape } from "react-intl";
import { commonMessages } from "@/intl";
import { alerts } from "@/platform/alerts";

/** For actions that can't be queued until the phone is online. */
export const showUnavailableNetworkAlert = (formatMessage: IntlShape["formatMessage"]): void =>
	alerts.alert(
		formatMessage(commonMessages.unavailableNetworkTitle),
		formatMessage(commonMessages.networkNeededMessage),
	);
