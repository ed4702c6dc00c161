import type { IntlShape } from "react-intl";

const labels = {
	Main: { id: "features.Client.utils.main", defaultMessage: "Main" },
	Work: { id: "features.Client.utils.work", defaultMessage: "Work" },
	Mobile: { id: "features.Client.utils.mobile", defaultMessage: "Mobile" },
	Personal: { id: "features.Client.utils.personal", defaultMessage: "Personal" },
	Home: { id: "features.Client.utils.home", defaultMessage: "Home" },
	Fax: { id: "features.Client.utils.fax", defaultMessage: "Fax" },
	Other: { id: "features.Client.utils.other", defaultMessage: "Other" },
};

/** The label of a number or an address, in the user's language. */
export const getLocalizedContactLabel = (
	description: string | null | undefined,
	formatMessage: IntlShape["formatMessage"],
): string =>
	formatMessage(
		description && Object.hasOwn(labels, description)
			? labels[description as keyof typeof labels]
			: labels.Other,
	);
