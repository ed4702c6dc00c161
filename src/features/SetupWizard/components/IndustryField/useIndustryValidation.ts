import { useCallback } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { recordEvent } from "@/utils/analytics";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import type { IndustryFormRef, IndustryValue } from "./types";

/**
 * For a form's `onBeforeSubmit`: without an industry it shows an error at the field, and returns false, which prevents
 * the save.
 */
export function useIndustryValidation(formRef: IndustryFormRef) {
	const { formatMessage } = useIntl();
	return useCallback(
		({ selectedIndustry }: IndustryValue): boolean => {
			if (!selectedIndustry) {
				const message = formatMessage(commonMessages.requiredLabel);
				formRef.current?.setError("selectedIndustry", { type: "required", message });
				return false;
			}
			recordEvent(
				trackingEvents.interactedWithSetupWizard(interactions.selectedIndustry, selectedIndustry),
			);
			return true;
		},
		[formRef, formatMessage],
	);
}
