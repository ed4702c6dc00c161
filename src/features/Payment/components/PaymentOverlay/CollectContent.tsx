import { type RefObject, useEffect, useRef } from "react";
import { View } from "react-native";
import { useMobilePaymentsTrackingEvents } from "@/features/BriskoPayments";
import { useCurrencyFormat } from "@/hooks/useAccountFormats";
import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	open,
} from "@/navigation/routes";
import {
	Button,
	buildThemedStyles,
	type ContentOverlayHandle,
	usePreventTapWhenOffline,
} from "@/tessaline";
import { canBeApproved } from "../../charging/approvePaidQuote";
import { isOfflinePayment, PayableWorkObjectTypes, sortDefaultFirst } from "../../utils";
import {
	PaymentAmountActionItem,
	PaymentDetailsActionItem,
	PaymentMethodActionItem,
} from "./ActionItems";
import { ApproveLater } from "./ApproveLater";
import { DisableMask } from "./DisableMask";
import { OfflinePaymentDetailsOverlay } from "./OfflinePaymentDetailsOverlay";
import { PaymentAmountOverlay } from "./PaymentAmountOverlay";
import { PaymentMethodOverlay } from "./PaymentMethodOverlay";
import type { PaymentOverlayProps } from "./PaymentOverlay";
import { useCollectLabels } from "./useCollectLabels";
import type { PaymentChoice } from "./usePaymentChoice";
import type { PaymentOverlayData } from "./usePaymentOverlayQuery";

interface CollectContentProps extends Omit<PaymentOverlayProps, "overlayRef">, PaymentChoice {
	/** Undefined while it is loading. */
	data?: PaymentOverlayData;
	/** The most that can be paid. */
	amountDue: number;
	sessionId: string;
	isProcessing: boolean;
	onCollect: () => void;
	onClose: () => void;
}

type SheetRef = RefObject<ContentOverlayHandle | null>;

/** The button with the space around it. */
const BUTTON_AREA_HEIGHT_PX = 72;
/** Keeps the button uncovered, since it shows its own spinner and ignores presses while busy. */
const maskAboveButton = { bottom: BUTTON_AREA_HEIGHT_PX };

/** The amount, the method and the button that takes the payment. It shows before its data has loaded. */
export function CollectContent({
	workObjectId,
	workObjectType,
	clientId,
	quoteStatus,
	data,
	amountDue,
	amount,
	onAmountChange,
	selection,
	onSelectionChange,
	addedCard,
	onAddedCard,
	offlineDetails,
	onOfflineDetailsChange,
	sessionId,
	isProcessing,
	onCollect,
	onApprove,
	onClose,
}: CollectContentProps) {
	const styles = useStyles();
	const formatCurrency = useCurrencyFormat();
	const { handlePress } = usePreventTapWhenOffline();
	const events = useMobilePaymentsTrackingEvents(workObjectType, workObjectId);
	const collectLabels = useCollectLabels(workObjectType, isProcessing, selection);
	const amountSheetRef = useRef<ContentOverlayHandle>(null);
	const methodSheetRef = useRef<ContentOverlayHandle>(null);
	const detailsSheetRef = useRef<ContentOverlayHandle>(null);
	const isLoaded = data !== undefined;
	const openOnceLoaded = useOpenOnceLoaded(isLoaded);
	const canApprove = onApprove && canBeApproved(data?.quote?.quoteStatus ?? quoteStatus);
	const canEditAmount = workObjectType === PayableWorkObjectTypes.INVOICE;
	const openCardSetUp = () => {
		methodSheetRef.current?.close();
		onClose();
		open(BRISKO_PAYMENTS_SET_UP_STACK_ROUTE, { screen: BRISKO_PAYMENTS_HOME_ROUTE, params: {} });
	};
	const { selectedPaymentType: selectedType } = selection;
	return (
		<View style={styles.content}>
			<PaymentAmountActionItem
				amountCurrencyFormatted={isLoaded ? formatCurrency(amount) : undefined}
				openPaymentEditCallback={canEditAmount ? () => openOnceLoaded(amountSheetRef) : undefined}
			/>
			<PaymentMethodActionItem
				selectedPaymentMethod={selection}
				submitError={Boolean(selection.noSelectedPaymentTypeError)}
				openPaymentMethodOverlay={() => openOnceLoaded(methodSheetRef)}
			/>
			{isOfflinePayment(selectedType) ? (
				<PaymentDetailsActionItem
					offlinePaymentDetails={offlineDetails}
					paymentMethod={selectedType}
					openPaymentDetailsOverlay={() => detailsSheetRef.current?.open()}
				/>
			) : null}
			<View style={styles.actions}>
				{canApprove ? <ApproveLater onApprove={onApprove} onApproved={onClose} /> : null}
				<Button
					{...collectLabels}
					loading={isProcessing || !isLoaded}
					onPress={handlePress(onCollect)}
				/>
			</View>
			{isProcessing ? <DisableMask styleOverrides={maskAboveButton} /> : null}

			<PaymentAmountOverlay
				overlayRef={amountSheetRef}
				totalPaymentAmount={amountDue}
				onSubmitEditPaymentAmount={onAmountChange}
				onOpenRecordEvent={() => events.recordOpenedAmountOverlayEvent(sessionId)}
			/>
			<PaymentMethodOverlay
				overlayRef={methodSheetRef}
				vaultedCards={sortDefaultFirst(data?.paymentMethods?.nodes ?? [])}
				addedCard={addedCard}
				selectedPaymentMethod={selection}
				onSelectedPaymentMethod={onSelectionChange}
				onAddedCard={onAddedCard}
				client={{
					clientId,
					billingAddress: data?.client?.billingAddress,
					stripeKey: data?.briskoPaymentsDialogSettings?.stripeKey ?? "",
				}}
				canAcceptBPay={data?.feature?.enabled === true}
				canUseCardReader={data?.accountFeatureFlag?.enabled === true}
				onOpenRecordEvent={() => events.recordOpenedMethodOverlayEvent(sessionId)}
				onSetUp={openCardSetUp}
			/>
			<OfflinePaymentDetailsOverlay
				overlayRef={detailsSheetRef}
				paymentMethod={selectedType}
				offlinePaymentDetails={offlineDetails}
				onSave={onOfflineDetailsChange}
				onOpenRecordEvent={() => events.recordOpenedDetailsOverlayEvent(sessionId)}
			/>
		</View>
	);
}

/** Returns a function that opens a sheet. While its data is loading, the sheet has nothing to choose, and opens later. */
function useOpenOnceLoaded(isLoaded: boolean): (sheetRef: SheetRef) => void {
	const pressedSheetRef = useRef<SheetRef>(undefined);
	useEffect(() => {
		if (!isLoaded) return;
		pressedSheetRef.current?.current?.open();
		pressedSheetRef.current = undefined;
	}, [isLoaded]);
	return (sheetRef) => {
		if (isLoaded) sheetRef.current?.open();
		else pressedSheetRef.current = sheetRef;
	};
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { position: "relative" },
	actions: { gap: tokens["space-small"], padding: tokens["space-base"] },
}));
