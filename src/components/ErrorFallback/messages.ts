import type { MessageDescriptor } from "react-intl";
import type { TabAfterError } from "@/navigation/routes";

export const title = {
	wentWrong: { id: "components.ErrorFallback.wentWrong", defaultMessage: "Something went wrong" },
};

/** The advice for each destination of the button. */
export const descriptions: Record<TabAfterError, MessageDescriptor> = {
	home: {
		id: "components.ErrorFallback.adminTryAgain",
		defaultMessage: "Go to Home to get back in business.",
	},
	schedule: {
		id: "components.ErrorFallback.tryAgain",
		defaultMessage: "Go to your schedule to get back in business.",
	},
	clients: {
		id: "components.ErrorFallback.adminTryAgainFlatNav",
		defaultMessage: "Go to Clients to get back in business.",
	},
};

export const buttons: Record<TabAfterError, MessageDescriptor> = {
	home: { id: "components.ErrorFallback.adminButton", defaultMessage: "Back to Home" },
	schedule: { id: "components.ErrorFallback.nonAdminButton", defaultMessage: "Back to Schedule" },
	clients: { id: "components.ErrorFallback.adminButtonFlatNav", defaultMessage: "Go to Clients" },
};
