import {
	type BriskoPaymentsDefaultPaymentPreference,
	BriskoPaymentsSettingsName,
	InvoiceOrQuote,
} from "@/graphql/enums";
import { Heading } from "@/tessaline";
import { recordEvent } from "@/utils/analytics";
import { eventToggledMandatoryPaymentMethodOnFile } from "../../../../setUpEvents";
import { SettingsBand } from "../SettingsBand";
import {
	DefaultPaymentOptionsRadioGroup,
	type OnDefaultChange,
} from "./DefaultPaymentOptionsRadioGroup";
import { englishTexts } from "./englishTexts";
import { PaymentSettingsSwitch } from "./PaymentSettingsSwitch";

interface Props {
	defaultPreference: BriskoPaymentsDefaultPaymentPreference | undefined;
	mandatoryPaymentMethodOnFileSelected: boolean | undefined;
	payQuoteDeposits: boolean | undefined;
	setError: (hasError: boolean) => void;
	achAvailable: boolean;
	onDefaultValueChange?: OnDefaultChange;
}

export const QuotePreferencesSettings = ({
	defaultPreference,
	mandatoryPaymentMethodOnFileSelected,
	payQuoteDeposits,
	setError,
	achAvailable,
	onDefaultValueChange,
}: Props) => (
	<SettingsBand>
		<Heading level="heading">{englishTexts.quotePreferencesSettingsTitle}</Heading>
		<PaymentSettingsSwitch
			settingsName={BriskoPaymentsSettingsName.PAY_QUOTE_DEPOSITS}
			title={englishTexts.acceptOnlineDepositsTitle}
			value={payQuoteDeposits}
			setError={setError}
		/>
		<PaymentSettingsSwitch
			settingsName={BriskoPaymentsSettingsName.MANDATORY_PAYMENT_METHOD_ON_FILE}
			title={englishTexts.mandatoryPaymentMethodOnFileTitle}
			value={mandatoryPaymentMethodOnFileSelected}
			setError={setError}
			onSuccessCallback={(enabled) =>
				recordEvent(eventToggledMandatoryPaymentMethodOnFile(enabled))
			}
		/>
		{achAvailable ? (
			<DefaultPaymentOptionsRadioGroup
				objectType={InvoiceOrQuote.QUOTE}
				value={defaultPreference}
				onValueChange={onDefaultValueChange}
			/>
		) : null}
	</SettingsBand>
);
