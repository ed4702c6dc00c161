import { useRef } from "react";
import { useIntl } from "react-intl";
import type { BriskoPaymentsSettingsQuery } from "@/hooks/useBriskoPaymentsSettings";
import { usePaymentCollectionPermissionSplit } from "@/hooks/usePaymentCollectionPermissionSplit";
import { useUserContext } from "@/providers/User";
import { type ContentOverlayHandle, showToast } from "@/tessaline";
import { usePaymentsAccountChange } from "../../../../hooks/usePaymentsAccountChange";
import { useShouldShowTapToPaySection } from "../../../../hooks/useShouldShowTapToPaySection";
import { DisableBPayBottomSheet, DisableBriskoPayments } from "../DisableBriskoPayments";
import { PaymentOptions } from "../PaymentOptions";
import type { OnDefaultChange } from "./DefaultPaymentOptionsRadioGroup";
import { PaymentPermissionsFeatureCard, TapToPayFeatureCard } from "./FeatureCard";
import { InvoicePreferencesSettings } from "./InvoicePreferencesSettings";
import { messages } from "./messages";
import { NotificationsSettings } from "./NotificationsSettings";
import { QuotePreferencesSettings } from "./QuotePreferencesSettings";
import { useUpdateDefaultPaymentPreference } from "./useUpdateDefaultPaymentPreference";

interface Props {
	/** Shows on the payments home that a change has failed. */
	setError: (hasError: boolean) => void;
	data: BriskoPaymentsSettingsQuery;
	refetch: () => Promise<unknown>;
}

/** All payment settings of the business. Only admins can change them. */
export function PaymentSettings({ setError, data, refetch }: Props) {
	const { formatMessage } = useIntl();
	const isAdmin = useUserContext().user.admin;
	const disableSheetRef = useRef<ContentOverlayHandle>(null);
	const { isPaymentCollectionPermissionFlagEnabled } = usePaymentCollectionPermissionSplit();
	const { shouldShowTapToPaySection } = useShouldShowTapToPaySection();
	const { setDefault } = useUpdateDefaultPaymentPreference();
	const runAccountChange = usePaymentsAccountChange((error) => setError(Boolean(error)));
	const refetchSilently = () => void refetch().catch(() => undefined);
	const handleDefaultValueChange: OnDefaultChange = (preference, objectType) =>
		runAccountChange(async () => {
			await setDefault(objectType, preference);
			showToast({ message: formatMessage(messages.paymentPreferenceUpdatedToast) });
			refetchSilently();
		});

	const settings = data.briskoPaymentsSettings;
	const { ach, creditCard } = data.briskoPaymentsFees ?? {};
	const cardReader = data.accountPlanInfo?.mobileCardReaderRate;
	const achAvailable = Boolean(settings?.canToggleAchPayments && data.allowAchPayments?.enabled);
	return (
		<>
			<PaymentOptions
				ccPercent={creditCard?.percent}
				ccCentsPerCharge={creditCard?.centsPerCharge}
				cardReaderPercent={cardReader?.percent}
				cardReaderCentsPerCharge={cardReader?.centsPerCharge}
				achPercent={ach?.percent}
				amexEnabledSetting={data.amexEnabledSetting?.enabled}
				achUsage={settings?.achUsage}
				achLimits={settings?.achLimits}
				creditCardUsage={settings?.creditCardUsage}
				creditCardLimits={settings?.creditCardLimits}
				setError={setError}
				canRequestAchLimitIncrease={settings?.canRequestAchLimitIncrease}
				canToggleAchPayments={settings?.canToggleAchPayments}
				canToggleAmexPayments={settings?.canToggleAmexPayments}
			/>
			{isPaymentCollectionPermissionFlagEnabled ? <PaymentPermissionsFeatureCard /> : null}
			{shouldShowTapToPaySection ? <TapToPayFeatureCard /> : null}
			<QuotePreferencesSettings
				defaultPreference={settings?.quotePaymentOptionPreference}
				mandatoryPaymentMethodOnFileSelected={data.mandatoryPaymentMethodOnFile?.enabled}
				payQuoteDeposits={data.payQuotes?.enabled}
				setError={setError}
				achAvailable={achAvailable}
				onDefaultValueChange={handleDefaultValueChange}
			/>
			<InvoicePreferencesSettings
				defaultPreference={settings?.invoicePaymentOptionPreference}
				payInvoices={data.payInvoices?.enabled}
				acceptTips={data.allowTips?.enabled}
				refetch={refetchSilently}
				setError={setError}
				achAvailable={achAvailable}
				onDefaultValueChange={handleDefaultValueChange}
			/>
			<NotificationsSettings
				paymentNotificationsEnabledSetting={data.paymentNotification?.enabled}
				autoSendEmailReceiptEnabledSetting={data.autoSendEmailReceipt?.enabled}
				setError={setError}
			/>
			{isAdmin ? (
				<>
					<DisableBriskoPayments handleDisablePress={() => disableSheetRef.current?.open()} />
					<DisableBPayBottomSheet overlayRef={disableSheetRef} />
				</>
			) : null}
		</>
	);
}
