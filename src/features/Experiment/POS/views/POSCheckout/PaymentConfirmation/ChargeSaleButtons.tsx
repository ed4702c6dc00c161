/*
 * Offers the ways to charge the sale and shows what came of the attempt. A press goes to
 * `onCollectPayment`, whose `loading` locks the buttons and hides old messages. When it ends, an
 * error from the wizard or a notice about a changed total appears. A problem with the phone opens
 * `PhoneNotReady`, from which the seller can open the settings or try the tap again.
 */
import { useState } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import { UnconfirmedRequestNotice } from "@/components/UnconfirmedRequestNotice";
import { PhoneNotReady, useGetTapToPayLabel } from "@/features/Payment/forScreens";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import { nfc } from "@/platform/nfc";
import { useAuthorize } from "@/providers/Authorization";
import { Banner, Button, buildThemedStyles, useAnnouncement } from "@/tessaline";
import { recordError } from "@/utils/logging";
import { openPermissionSettings } from "@/utils/permissions";
import { useOnPOSCollectPayment } from "../../../hooks/useOnPOSCollectPayment";
import { type ChosenTaxRate, usePOSCheckoutWizard } from "../wizard";
import { messages } from "./messages";

export interface SaleToCharge {
	selectedTaxRate?: ChosenTaxRate;
	total: number;
	/** The service reports another total than the phone computed. */
	isNewTotal: boolean;
	onNewTotal: (total: number) => void;
}

/** Tap to pay for businesses that have it, and the choice of another payment method; with errors above the buttons. */
export function ChargeSaleButtons({
	disabled,
	isNewTotal,
	...sale
}: SaleToCharge & { disabled: boolean }) {
	const { formatMessage } = useIntl();
	const formatCurrency = useCurrencyFormat();
	// Without this permission the other method is the only button, and becomes the primary one.
	const hasTapToPay = useAuthorize().can("viewMobilePOSPilot");
	const tapToPayLabel = useGetTapToPayLabel();
	const { formError } = usePOSCheckoutWizard();
	const { onCollectPayment, loading, phoneProblem, forgetPhoneProblem } =
		useOnPOSCollectPayment(sale);

	// Only the pressed button shows that it is loading.
	const [isTapToPayPressed, setIsTapToPayPressed] = useState(false);
	// `loading` doesn't tell which button started the work, so the remembered press decides: the
	// one shows its progress, the other is disabled.
	const isTapToPayLoading = loading && isTapToPayPressed;
	const isOtherMethodLoading = loading && !isTapToPayPressed;
	// The choice is stored before the work starts, so that the right button shows it. Trying again
	// from `PhoneNotReady` doesn't pass through here and keeps the last choice.
	const collectPayment = ({ isByTap }: { isByTap: boolean }) => {
		setIsTapToPayPressed(isByTap);
		void onCollectPayment({ isByTap });
	};

	const openPhoneSettings = () => {
		// A location problem is solved in the app's permissions, any other one in the NFC
		// settings. If those fail to open, the error is recorded and the seller stays where he is.
		if (phoneProblem === "location") openPermissionSettings();
		else nfc.openSettings().catch(recordError);
	};

	// The error is a ref. It is only set while `loading`, whose end renders it.
	const errorMessage = loading ? undefined : formError.current?.message;
	// An error goes before the notice, so at most one banner is visible.
	const hasNewTotalNotice = isNewTotal && !loading && !errorMessage;
	const newTotalNotice = hasNewTotalNotice
		? formatMessage(messages.newTotal, { total: formatCurrency(sale.total) })
		: undefined;
	// A banner of the type "notice" isn't announced by itself.
	useAnnouncement(newTotalNotice);
	return (
		<>
			{errorMessage ? <FullWidthBanner type="error" text={errorMessage} /> : null}
			{newTotalNotice ? <FullWidthBanner type="notice" text={newTotalNotice} /> : null}
			{loading ? <UnconfirmedRequestNotice /> : null}
			{hasTapToPay ? (
				<Button
					label={tapToPayLabel}
					icon="contactlessPayment"
					loading={isTapToPayLoading}
					disabled={disabled || isOtherMethodLoading}
					onPress={() => collectPayment({ isByTap: true })}
				/>
			) : null}
			<Button
				type={hasTapToPay ? "secondary" : "primary"}
				label={formatMessage(messages.collectDetails)}
				loading={isOtherMethodLoading}
				disabled={disabled || isTapToPayLoading}
				onPress={() => collectPayment({ isByTap: false })}
			/>
			{phoneProblem ? (
				<PhoneNotReady
					key={phoneProblem}
					problem={phoneProblem}
					onOpenSettings={openPhoneSettings}
					onTryAgain={() =>
						onCollectPayment({ isByTap: true, isLocationAnswered: phoneProblem === "location" })
					}
					onClose={forgetPhoneProblem}
				/>
			) : null}
		</>
	);
}

/** As wide as the bar that contains the buttons. */
function FullWidthBanner({ type, text }: { type: "error" | "notice"; text: string }) {
	const styles = useStyles();
	return (
		<View style={styles.banner}>
			<Banner type={type} text={text} />
		</View>
	);
}

/**
 * The negative margins let the banner reach past the space around the buttons, at the sides and at
 * the top.
 */
const useStyles = buildThemedStyles((tokens) => ({
	banner: {
		marginHorizontal: -tokens["space-base"],
		marginTop: -tokens["space-base"],
		marginBottom: tokens["space-small"],
	},
}));
