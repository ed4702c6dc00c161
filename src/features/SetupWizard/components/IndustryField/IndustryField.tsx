import { type RefObject, useCallback, useRef, useState } from "react";
import { useIntl } from "react-intl";
import type { Industry } from "@/graphql/enums";
import { commonMessages } from "@/intl";
import { type ContentOverlayHandle, FormField, type FormHandle, InputPressable } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { messages as wizardMessages } from "../../messages";
import type { IndustryChoice } from "../../utils/industries";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { IndustryList } from "../IndustryList";

export interface IndustryValue {
	selectedIndustry?: Industry;
}

type FormRef<Values extends IndustryValue> = RefObject<FormHandle<Values> | null>;

/** Prevents a save without an industry, and shows the error at the field. */
export function useIndustryCheck<Values extends IndustryValue>(formRef: FormRef<Values>) {
	const { formatMessage } = useIntl();
	return useCallback(
		({ selectedIndustry }: IndustryValue): boolean => {
			if (!selectedIndustry) {
				const message = formatMessage(commonMessages.requiredLabel);
				const form = formRef.current as unknown as FormHandle<IndustryValue> | null;
				form?.setError("selectedIndustry", { type: "required", message });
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

interface IndustryFieldProps<Values extends IndustryValue> {
	formRef: FormRef<Values>;
	placeholder: string;
	onChoose?: () => void;
}

/** What the company does, chosen from a sheet; the form's `selectedIndustry`. */
export function IndustryField<Values extends IndustryValue>({
	formRef,
	placeholder,
	onChoose,
}: IndustryFieldProps<Values>) {
	const { formatMessage } = useIntl();
	const [industry, setIndustry] = useState<IndustryChoice>();
	const picker = useRef<ContentOverlayHandle>(null);
	const openPicker = () => picker.current?.open();
	const choose = (option: IndustryChoice) => {
		onChoose?.();
		setIndustry(option);
		const form = formRef.current as unknown as FormHandle<IndustryValue> | null;
		form?.setValue("selectedIndustry", option.value, { shouldDirty: true });
		form?.clearErrors("selectedIndustry");
	};
	return (
		<>
			<FormField name="selectedIndustry">
				{(_field, error) => (
					<InputPressable
						placeholder={placeholder}
						value={industry?.label}
						error={error}
						suffix={{
							icon: "arrowDown",
							accessibilityLabel: formatMessage(wizardMessages.industrySelectionHeading),
							onPress: openPicker,
						}}
						onPress={openPicker}
					/>
				)}
			</FormField>
			<IndustryList
				industrySelectionRef={picker}
				onOptionSelect={choose}
				selectedIndustry={industry}
			/>
		</>
	);
}
