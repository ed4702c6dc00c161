import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { type ContentOverlayHandle, FormField, InputPressable } from "@/tessaline";
import { messages as wizardMessages } from "../../messages";
import type { IndustryChoice } from "../../utils/industries";
import { IndustryList } from "../IndustryList";
import type { IndustryFormRef } from "./types";

interface Props {
	formRef: IndustryFormRef;
	placeholder: string;
	onSelect?: () => void;
}

/** What the company does, selected in a sheet; the form's `selectedIndustry`. */
export function IndustryField({ formRef, placeholder, onSelect }: Props) {
	const { formatMessage } = useIntl();
	const [selectedIndustry, setSelectedIndustry] = useState<IndustryChoice>();
	const industryListRef = useRef<ContentOverlayHandle>(null);
	const openIndustryList = () => industryListRef.current?.open();
	const selectIndustry = (industry: IndustryChoice) => {
		onSelect?.();
		setSelectedIndustry(industry);
		formRef.current?.setValue("selectedIndustry", industry.value, { shouldDirty: true });
		formRef.current?.clearErrors("selectedIndustry");
	};
	return (
		<>
			<FormField name="selectedIndustry">
				{(_field, error) => (
					<InputPressable
						placeholder={placeholder}
						value={selectedIndustry?.label}
						error={error}
						suffix={{
							icon: "arrowDown",
							accessibilityLabel: formatMessage(wizardMessages.industrySelectionHeading),
							onPress: openIndustryList,
						}}
						onPress={openIndustryList}
					/>
				)}
			</FormField>
			<IndustryList
				industrySelectionRef={industryListRef}
				onOptionSelect={selectIndustry}
				selectedIndustry={selectedIndustry}
			/>
		</>
	);
}
