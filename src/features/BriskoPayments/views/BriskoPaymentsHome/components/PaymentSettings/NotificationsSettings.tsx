import { useIntl } from "react-intl";
import { BriskoPaymentsSettingsName } from "@/graphql/enums";
import { Heading } from "@/tessaline";
import { SettingsBand } from "../SettingsBand";
import { messages } from "./messages";
import { PaymentSettingsSwitch } from "./PaymentSettingsSwitch";

interface Props {
	paymentNotificationsEnabledSetting: boolean | undefined;
	autoSendEmailReceiptEnabledSetting: boolean | undefined;
	setError: (hasError: boolean) => void;
}

export function NotificationsSettings({
	paymentNotificationsEnabledSetting,
	autoSendEmailReceiptEnabledSetting,
	setError,
}: Props) {
	const { formatMessage } = useIntl();
	return (
		<SettingsBand>
			<Heading level="heading">{formatMessage(messages.notificationsTitle)}</Heading>
			<PaymentSettingsSwitch
				settingsName={BriskoPaymentsSettingsName.PAYMENT_NOTIFICATION}
				title={formatMessage(messages.paymentNotificationsToggleTitle)}
				value={paymentNotificationsEnabledSetting}
				setError={setError}
			/>
			<PaymentSettingsSwitch
				settingsName={BriskoPaymentsSettingsName.AUTO_SEND_EMAIL_RECEIPT}
				title={formatMessage(messages.autoSendEmailReceiptToggleTitle)}
				value={autoSendEmailReceiptEnabledSetting}
				setError={setError}
			/>
		</SettingsBand>
	);
}
