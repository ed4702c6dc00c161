import { type RouteProp, useRoute } from "@react-navigation/native";
import { useRef } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { PayableWorkObjectTypes, PaymentOverlay } from "@/features/Payment";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import type { RouteParams } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import {
	useInvoicePermissions,
	useInvoiceQuery,
	useInvoiceRemoveTaxRateMutation,
} from "../../hooks";
import { InvoiceView } from "./InvoiceView";
import { usePayHandler } from "./usePayHandler";

/** Fetches the invoice, with what the person may see of it. */
export function InvoiceViewLoader() {
	const { params } =
		useRoute<RouteProp<{ InvoiceView: RouteParams["InvoiceView"] }, "InvoiceView">>();
	const { invoiceId = "", screen } = params ?? {};
	const query = useInvoiceQuery(invoiceId);
	const view = useRecordScreen({ id: invoiceId, record: query.data?.invoice, ...query });
	const invoice = view.record;
	const { handleTaxRateRemove } = useInvoiceRemoveTaxRateMutation(invoiceId);
	const { canViewNotes, canEditNotes, canViewPricing } = useInvoicePermissions();
	useHardwareBackButton();
	const paymentOverlay = useRef<ContentOverlayHandle>(null);
	const clientId = invoice?.client?.id;
	const openPaymentOverlay = usePayHandler(invoiceId, clientId, paymentOverlay);

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(invoice?.client?.phones)} />}
			/>
			<InvoiceView
				invoiceId={invoiceId}
				invoiceData={invoice}
				screen={screen}
				loading={view.isLoading}
				problem={view.problem}
				openPaymentOverlay={openPaymentOverlay}
				onTaxRateRemove={handleTaxRateRemove}
				notesPermissions={{ canViewNotes, canEditNotes }}
				refetchInvoice={view.refetch}
				tabNavAnimationEnabled={view.tabNavAnimationEnabled}
				isDeleting={view.isDeleting}
			/>
			{clientId && canViewPricing ? (
				<PaymentOverlay
					overlayRef={paymentOverlay}
					workObjectId={invoiceId}
					workObjectType={PayableWorkObjectTypes.INVOICE}
					clientId={clientId}
				/>
			) : null}
		</>
	);
}
