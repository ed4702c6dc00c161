import { defineMessages } from "react-intl";

export const messages = defineMessages({
	cardTitle: {
		id: "components.ClientContractDisclaimer.ClientContractDisclaimerCard.ClientContractDisclaimerCard.cardTitle",
		defaultMessage: "Contract / Disclaimer",
	},
});
