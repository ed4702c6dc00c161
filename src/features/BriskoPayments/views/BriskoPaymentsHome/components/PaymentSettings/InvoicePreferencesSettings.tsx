import {
	type BriskoPaymentsDefaultPaymentPreference,
	BriskoPaymentsSettingsName,
	InvoiceOrQuote,
} from "@/graphql/enums";
import { Heading } from "@/tessaline";
import { SettingsBand } from "../SettingsBand";
import {
	DefaultPaymentOptionsRadioGroup,
	type OnDefaultChange,
} from "./DefaultPaymentOptionsRadioGroup";
import { englishTexts } from "./englishTexts";
import { PaymentSettingsSwitch } from "./PaymentSettingsSwitch";

interface Props {
	defaultPreference: BriskoPaymentsDefaultPaymentPreference | undefined;
	payInvoices: boolean | undefined;
	acceptTips: boolean | undefined;
	refetch: () => void;
	setError: (hasError: boolean) => void;
	achAvailable: boolean;
	onDefaultValueChange: OnDefaultChange;
}

export const InvoicePreferencesSettings = ({
	defaultPreference,
	payInvoices,
	acceptTips,
	refetch,
	setError,
	achAvailable,
	onDefaultValueChange,
}: Props) => (
	<SettingsBand>
		<Heading level="heading">{englishTexts.invoicePreferencesSettingsTitle}</Heading>
		<PaymentSettingsSwitch
			settingsName={BriskoPaymentsSettingsName.PAY_INVOICES}
			title={englishTexts.payInvoicesTitle}
			value={payInvoices}
			setError={setError}
			onSuccessCallback={refetch}
		/>
		<PaymentSettingsSwitch
			settingsName={BriskoPaymentsSettingsName.ALLOW_TIPS}
			title={englishTexts.acceptTipsTitle}
			value={acceptTips}
			setError={setError}
			onSuccessCallback={refetch}
		/>
		{achAvailable ? (
			<DefaultPaymentOptionsRadioGroup
				objectType={InvoiceOrQuote.INVOICE}
				value={defaultPreference}
				onValueChange={onDefaultValueChange}
			/>
		) : null}
	</SettingsBand>
);
