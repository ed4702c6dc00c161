import { useIntl } from "react-intl";
import { View } from "react-native";
import { countryCodes } from "@/intl/countryCodes";
import { useAccountContext } from "@/providers/Account";
import { buildThemedStyles, InputDate, InputText, Option, Select, Text } from "@/tessaline";
import { usePciRule } from "@/utils/pciCompliance";
import { getNumberField } from "../../charging/offlineDetails";
import { useOfflinePaymentMethods } from "../../components/PaymentOverlay";
import { SelectablePaymentMethods as Methods } from "../../utils";
import { messages } from "./messages";

interface OfflinePaymentDetailsSectionProps {
	/** Undefined until it is chosen. */
	paymentMethod?: Methods;
	onPaymentMethodChange: (method: Methods) => void;
}

const numberPlaceholders: Partial<Record<Methods, (typeof messages)[keyof typeof messages]>> = {
	[Methods.OFFLINE_CHECK]: messages.checkNumberPlaceholder,
	[Methods.OFFLINE_CHEQUE]: messages.chequeNumberPlaceholder,
	[Methods.OFFLINE_CREDIT_CARD]: messages.transactionNumberPlaceholder,
};

/** The method, date and number of a payment made outside the system. */
export function OfflinePaymentDetailsSection({
	paymentMethod: method,
	onPaymentMethodChange,
}: OfflinePaymentDetailsSectionProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { country } = useAccountContext().account;
	const { offlinePaymentMethods } = useOfflinePaymentMethods({
		countryCode: countryCodes().get(country),
	});
	const pciRule = usePciRule();
	const numberField = getNumberField(method);
	return (
		<View style={styles.section}>
			<Text level="textSupporting" variation="subdued">
				{formatMessage(messages.enterPaymentDetailsTitle)}
			</Text>
			<Select
				name="paymentMethod"
				label={formatMessage(messages.paymentMethodLabel)}
				onChange={(value) => onPaymentMethodChange(value as Methods)}
				validations={{ required: formatMessage(messages.paymentMethodRequiredMessage) }}
			>
				{offlinePaymentMethods.map(({ value, label }) => (
					<Option key={value} value={value}>
						{label}
					</Option>
				))}
			</Select>
			<InputDate
				name="transactionDate"
				placeholder={formatMessage(messages.datePlaceholder)}
				clearable="never"
			/>
			{numberField ? (
				<InputText
					key={numberField}
					name={numberField}
					placeholder={formatMessage(
						(method && numberPlaceholders[method]) ?? messages.referenceNumberPlaceholder,
					)}
					validations={pciRule}
				/>
			) : null}
			<InputText
				name="details"
				multiline
				placeholder={formatMessage(messages.detailsPlaceholder)}
				validations={pciRule}
			/>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ section: { gap: tokens["space-small"] } }));
