import { useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { useSetUpContext } from "@/features/BriskoPayments/forScreens";
import { fetchTapToPay, PhoneNotReady, useGetTapToPayLabel } from "@/features/Payment/forScreens";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nfc } from "@/platform/nfc";
import { useAuthorize } from "@/providers/Authorization";
import { Banner, Button, buildThemedStyles, Text, useAnnouncement } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { openPermissionSettings } from "@/utils/permissions";
import { useOnPOSCollectPayment } from "../../../hooks/useOnPOSCollectPayment";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../wizard";
import { messages } from "./messages";

interface Props {
	selectedTaxRate?: ChosenTaxRate;
	total: number;
	/** The service reports another total than the phone computed. */
	isNewTotal: boolean;
	onNewTotal: (total: number) => void;
}

/** Loads the last screens now, since the connection may break during the charge. */
const prefetchLastScreens = () =>
	Promise.all([fetchTapToPay(), import("../../../components/Payment")]);

/** The buttons that take the payment, or why they can't. */
export function CollectPaymentButtonWrapper(props: Props) {
	useEffect(() => void prefetchLastScreens().catch(() => undefined), []);
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const { bankAccountConnected, hostedOnboardingCompleted } = useSetUpContext();
	// Until the service has answered, nothing is shown as missing.
	const isSetupLoaded = hostedOnboardingCompleted !== undefined;
	const disabled = isSetupLoaded && !(bankAccountConnected && hostedOnboardingCompleted);
	return (
		<View style={styles.bar}>
			{disabled ? (
				<View testID="collect-payment-disabled-message">
					<Text align="center" variation="textSecondary" level="textSupporting">
						{formatMessage(messages.checkPending, {
							paymentPlatform: hostedOnboardingCompleted ? "Plaid" : "Stripe",
						})}
					</Text>
				</View>
			) : null}
			<ChargeSaleButton {...props} disabled={disabled} />
		</View>
	);
}

function ChargeSaleButton({ disabled, isNewTotal, ...sale }: Props & { disabled: boolean }) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	const isPilot = useAuthorize().can("viewMobilePOSPilot");
	const tapToPayLabel = useGetTapToPayLabel();
	const { formError } = usePOSCheckoutWizard();
	const { onCollectPayment, loading, phoneProblem, forgetPhoneProblem } =
		useOnPOSCollectPayment(sale);
	const [isByTap, setIsByTap] = useState(isPilot);
	/** Only the pressed button shows that it is loading. */
	const buttonProps = (isTap: boolean) => ({
		loading: loading && isByTap === isTap,
		disabled: disabled || (loading && isByTap !== isTap),
		onPress() {
			setIsByTap(isTap);
			void onCollectPayment(isTap);
		},
	});
	const openSettings = () =>
		phoneProblem === "location"
			? openPermissionSettings()
			: void nfc.openSettings().catch(recordError);
	const errorMessage = loading ? undefined : formError.current?.message;
	const newTotalNotice =
		isNewTotal && !loading && !errorMessage
			? formatMessage(messages.newTotal, { total: formatCurrency(sale.total) })
			: undefined;
	// Notices aren't announced by themselves.
	useAnnouncement(newTotalNotice);
	return (
		<>
			{errorMessage ? (
				<View style={styles.banner}>
					<Banner type="error" text={errorMessage} />
				</View>
			) : newTotalNotice ? (
				<View style={styles.banner}>
					<Banner type="notice" text={newTotalNotice} />
				</View>
			) : null}
			{loading ? <UnconfirmedRequestNotice /> : null}
			{isPilot ? (
				<Button label={tapToPayLabel} icon="contactlessPayment" {...buttonProps(true)} />
			) : null}
			<Button
				type={isPilot ? "secondary" : "primary"}
				label={formatMessage(messages.collectDetails)}
				{...buttonProps(false)}
			/>
			{phoneProblem ? (
				<PhoneNotReady
					key={phoneProblem}
					problem={phoneProblem}
					onOpenSettings={openSettings}
					onTryAgain={() => onCollectPayment(true, phoneProblem === "location")}
					onClose={forgetPhoneProblem}
				/>
			) : null}
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	bar: { gap: tokens["space-small"] },
	/** As wide as the bar. */
	banner: {
		marginHorizontal: -tokens["space-base"],
		marginTop: -tokens["space-base"],
		marginBottom: tokens["space-small"],
	},
}));
