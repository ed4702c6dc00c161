import type { RefObject } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { CompanyNameInput } from "@/components/AccountInputs";
import { buildThemedStyles, type FormHandle } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { IndustryField, type IndustryValue } from "../../components/IndustryField";
import { StepHeading } from "../../components/StepHeading";
import { interactions, trackingEvents } from "../../utils/trackingEvents";
import { messages } from "./messages";

export interface CompanyValues extends IndustryValue {
	companyName: string;
}

interface Props {
	formRef: RefObject<FormHandle<CompanyValues> | null>;
}

const trackIndustrySelection = () =>
	recordEvent(trackingEvents.ctaClicked(interactions.industryCTAClicked));

export function CompanyFormContent({ formRef }: Props) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	return (
		<>
			<StepHeading
				heading={formatMessage(messages.headingText)}
				texts={[formatMessage(messages.subheadingText)]}
			/>
			<View style={styles.fields}>
				<CompanyNameInput
					placeholder={formatMessage(messages.inputCompanyName)}
					invalidNameError={formatMessage(messages.companyNameRequired)}
				/>
				<IndustryField
					formRef={formRef}
					placeholder={formatMessage(messages.companyIndustryPlaceholderLabel)}
					onSelect={trackIndustrySelection}
				/>
			</View>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
}));
