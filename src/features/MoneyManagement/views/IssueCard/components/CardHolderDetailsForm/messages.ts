/*
 * Defines the texts of the cardholder step, including its validation errors, with their English
 * defaults. The components pass these descriptors to `formatMessage`, which uses the id to find a
 * translation.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The Spanish texts repeat this prefix, so both must change together.
 */
const id = "features.MoneyManagement.views.IssueCard.components.CardHolderDetailsForm";

/**
 * `satisfies` checks each entry without widening the type to arbitrary keys, so a misspelled key
 * doesn't compile.
 */
export const messages = {
	backButtonLabel: { id: `${id}.backButtonLabel`, defaultMessage: "Back" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Continue" },
	modalTitle: { id: `${id}.modalTitle`, defaultMessage: "Cardholder Details" },
	teamMemberTitle: { id: `${id}.teamMemberTitle`, defaultMessage: "Team member" },
	teamMemberRequired: { id: `${id}.teamMemberRequired`, defaultMessage: "Select a team member" },
	billingAddressTitle: { id: `${id}.billingAddressTitle`, defaultMessage: "Billing address" },
	dateOfBirthPlaceholder: { id: `${id}.dateOfBirthPlaceholder`, defaultMessage: "Date of birth" },
	phoneNumberPlaceholder: { id: `${id}.phoneNumberPlaceholder`, defaultMessage: "Phone number" },
	dobRequiredField: { id: `${id}.dobRequiredField`, defaultMessage: "Enter the date of birth" },
	phoneNumberRequiredField: {
		id: `${id}.phoneNumberRequiredField`,
		defaultMessage: "Enter a phone number",
	},
	phoneNumberInvalidField: {
		id: `${id}.phoneNumberInvalidField`,
		defaultMessage: "Enter a phone number with 10 digits",
	},
} satisfies Record<string, MessageDescriptor>;
