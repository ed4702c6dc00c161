import type { ApolloCache } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { useCongratulation } from "@/components/CongratulationOverlay";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { PayableWorkObjectTypes, PaymentOverlay } from "@/features/Payment";
import { INVOICE_COUNT_QUERY } from "@/graphql/documents/counts";
import { CallToActionName } from "@/hooks/useCallToAction";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import {
	useInvoicePermissions,
	useInvoiceQuery,
	useInvoiceRemoveTaxRateMutation,
} from "../../hooks";
import { FirstInvoiceOverlay } from "./FirstInvoiceOverlay";
import { InvoiceView } from "./InvoiceView";
import { usePayHandler } from "./usePayHandler";

/** Every new invoice is shown here. The home screen suggests a first invoice while the cached number is 0. */
const countFirstInvoice = (cache: ApolloCache) =>
	cache.updateQuery(
		{ query: INVOICE_COUNT_QUERY },
		(cachedData) =>
			cachedData && {
				invoices: { ...cachedData.invoices, totalCount: cachedData.invoices.totalCount || 1 },
			},
	);

/** Loads the parts of the invoice that the user may see. */
export function InvoiceViewLoader() {
	const {
		invoiceId = "",
		screen,
		shouldDisplaySaveOverlay = false,
	}: Partial<ParamsOf<"InvoiceView">> = useParams("InvoiceView");
	const query = useInvoiceQuery(invoiceId);
	const view = useRecordScreen({ id: invoiceId, record: query.data?.invoice, ...query });
	const invoice = view.record;
	const { cache } = useApolloClient();
	const isLoaded = Boolean(invoice);
	useEffect(() => {
		if (isLoaded) countFirstInvoice(cache);
	}, [isLoaded, cache]);
	const { handleTaxRateRemove } = useInvoiceRemoveTaxRateMutation(invoiceId);
	const { canViewNotes, canEditNotes, canViewPricing } = useInvoicePermissions();
	useHardwareBackButton();
	const congratulation = useCongratulation(
		CallToActionName.FIRST_INVOICE_CREATION_BPAY_DISCOVER_CARD_CTA,
		"Invoice Create Flow",
		shouldDisplaySaveOverlay,
	);
	const paymentOverlayRef = useRef<ContentOverlayHandle>(null);
	const clientId = invoice?.client?.id;
	const openPaymentOverlay = usePayHandler(invoiceId, clientId, paymentOverlayRef);

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(invoice?.client?.phones)} />}
			/>
			<InvoiceView
				invoiceId={invoiceId}
				view={view}
				screen={screen}
				openPaymentOverlay={openPaymentOverlay}
				onTaxRateRemove={handleTaxRateRemove}
				notesPermissions={{ canViewNotes, canEditNotes }}
			/>
			{invoice && congratulation.shouldCongratulate ? (
				<FirstInvoiceOverlay
					invoice={invoice}
					onShown={congratulation.setShown}
					onDiscover={congratulation.trackCTAClicked}
				/>
			) : null}
			{clientId && canViewPricing ? (
				<PaymentOverlay
					overlayRef={paymentOverlayRef}
					workObjectId={invoiceId}
					workObjectType={PayableWorkObjectTypes.INVOICE}
					clientId={clientId}
				/>
			) : null}
		</>
	);
}
