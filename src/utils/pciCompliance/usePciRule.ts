import { useIntl } from "react-intl";
import { pciComplianceMessages } from "./messages";
import { isPciCompliant } from "./pciCompliance";

/** The validation for every free-text field that the service stores unencrypted: `validations={rule}`. */
export function usePciRule() {
	const { formatMessage } = useIntl();
	return {
		validate: {
			pciCompliance: (value: unknown) =>
				isPciCompliant(String(value ?? "")) ||
				formatMessage(pciComplianceMessages.pciComplianceValidation),
		},
	};
}
