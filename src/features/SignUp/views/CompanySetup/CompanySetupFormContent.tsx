import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { SmsConsent } from "@/components/AccountInputs";
import { formatPhoneText, InputPhoneNumber } from "@/components/InputPhoneNumber";
import {
	COMPANY_INDUSTRY_OPTIONS,
	companyRevenueArray,
	companySizeArray,
	validatePhoneNumber,
} from "@/features/SetupWizard";
import { commonMessages } from "@/intl";
import { buildThemedStyles, Content, Heading, InputText, Option, Select } from "@/tessaline";
import { PRIVACY_POLICY } from "@/utils/links";
import { messages } from "./messages";

export function CompanySetupFormContent({ onIndustryChange }: { onIndustryChange: () => void }) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const [hasPhoneNumber, setHasPhoneNumber] = useState(false);
	const translateOptions = (options: typeof companySizeArray) =>
		options.map(({ value, label }) => ({ value, label: formatMessage(label) }));
	return (
		<>
			<Content childSpacing="smaller">
				<Heading level="subHeading" variation="subdued">
					{formatMessage(messages.stepTwoLabel)}
				</Heading>
				<Heading level="title">{formatMessage(messages.setUpCompanyTitle)}</Heading>
			</Content>
			<View style={styles.fields}>
				<InputPhoneNumber
					name="phoneNumber"
					placeholder={formatMessage(messages.phoneNumberLabel)}
					validations={{
						validate: (number?: string) => {
							if (!number) return true;
							// The rule expects the number as the field shows it.
							const visibleNumber = formatPhoneText(number) ?? "";
							return validatePhoneNumber(visibleNumber, formatMessage);
						},
					}}
					onChangeText={(number?: string) => setHasPhoneNumber(Boolean(number))}
				/>
				{hasPhoneNumber ? (
					<View style={styles.consent}>
						<SmsConsent
							description={formatMessage(messages.smsMarketingDescription)}
							documents={[
								{ title: formatMessage(messages.privacyPolicyLabel), url: PRIVACY_POLICY },
							]}
						/>
					</View>
				) : null}
				<Question
					name="selectedIndustry"
					label={formatMessage(messages.companyIndustryLabel)}
					placeholder={formatMessage(messages.companyIndustryPlaceholderLabel)}
					options={COMPANY_INDUSTRY_OPTIONS}
					testID="selected-industry"
					onChange={onIndustryChange}
				/>
				<Question
					name="sizeOfCompany"
					label={formatMessage(messages.companySizeLabel)}
					placeholder={formatMessage(messages.companySizePlaceholderLabel)}
					options={translateOptions(companySizeArray)}
					testID="size-of-company"
				/>
				<Question
					name="businessRevenue"
					label={formatMessage(messages.businessRevenueLabel)}
					placeholder={formatMessage(messages.businessRevenuePlaceholderLabel)}
					options={translateOptions(companyRevenueArray)}
					testID="business-revenue"
				/>
				<InputText
					name="foundOutAboutBriskoThrough"
					placeholder={formatMessage(messages.hearAboutBriskoLabel)}
				/>
			</View>
		</>
	);
}

interface QuestionProps {
	name: string;
	label: string;
	placeholder: string;
	options: readonly { value: string; label: string }[];
	testID: string;
	onChange?: () => void;
}

/** A required question; clearing its answer shows the error at once. */
function Question({ options, onChange, ...selectProps }: QuestionProps) {
	const { formatMessage } = useIntl();
	const [isInvalid, setIsInvalid] = useState(false);
	return (
		<Select
			{...selectProps}
			invalid={isInvalid}
			validations={{ required: formatMessage(commonMessages.requiredLabel) }}
			onChange={(value) => {
				setIsInvalid(!value);
				onChange?.();
			}}
		>
			{options.map(({ value, label }) => (
				<Option key={value} value={value}>
					{label}
				</Option>
			))}
		</Select>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	fields: { paddingHorizontal: tokens["space-base"] },
	consent: { paddingBottom: tokens["space-small"] },
}));
