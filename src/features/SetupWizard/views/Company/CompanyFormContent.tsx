import { type RefObject, useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { useRiskTracking } from "@/components/AccountInputs";
import type { Industry } from "@/graphql/enums";
import {
	buildThemedStyles,
	type ContentOverlayHandle,
	FormField,
	type FormHandle,
	InputPressable,
	InputText,
} from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { isCompanyName } from "@/utils/nameRules";
import { IndustryList } from "../../components/IndustryList";
import { StepHeading } from "../../components/StepHeading";
import { messages as wizardMessages } from "../../messages";
import type { IndustryChoice } from "../../utils/industries";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { messages } from "./messages";

export interface CompanyValues {
	companyName: string;
	selectedIndustry?: Industry;
}

interface Props {
	formRef: RefObject<FormHandle<CompanyValues> | null>;
}

export function CompanyFormContent({ formRef }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { reportsFocus, reportsText } = useRiskTracking("companyName");
	const [industry, setIndustry] = useState<IndustryChoice>();
	const picker = useRef<ContentOverlayHandle>(null);
	const openPicker = () => picker.current?.open();

	const choose = (option: IndustryChoice) => {
		recordEvent(trackingEvents.ctaClicked(interactions.industryCTAClicked));
		setIndustry(option);
		formRef.current?.setValue("selectedIndustry", option.value, { shouldDirty: true });
		formRef.current?.clearErrors("selectedIndustry");
	};

	return (
		<>
			<StepHeading
				heading={formatMessage(messages.headingText)}
				texts={[formatMessage(messages.subheadingText)]}
			/>
			<View style={styles.fields}>
				<InputText
					name="companyName"
					placeholder={formatMessage(messages.inputCompanyName)}
					textContentType="name"
					autoCapitalize="sentences"
					testID="SignUpCompanyName"
					validations={{
						required: formatMessage(messages.companyNameRequired),
						validate: (text: string) =>
							isCompanyName(text) || formatMessage(messages.companyNameRequired),
					}}
					{...reportsFocus}
					{...reportsText}
				/>
				<FormField name="selectedIndustry">
					{(_field, error) => (
						<InputPressable
							placeholder={formatMessage(messages.companyIndustryPlaceholderLabel)}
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
			</View>
			<IndustryList
				industrySelectionRef={picker}
				onOptionSelect={choose}
				selectedIndustry={industry}
			/>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
}));
