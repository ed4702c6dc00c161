import type { MessageDescriptor } from "react-intl";

export const messages = {
	posSignUpHeader: {
		id: "features.Experiment.POS.views.POSSignUp.posSignUpHeader",
		defaultMessage: "Let’s get you paid. Fast.",
	},
} satisfies Record<string, MessageDescriptor>;
