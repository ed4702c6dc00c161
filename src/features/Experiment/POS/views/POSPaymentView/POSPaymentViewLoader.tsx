import { useEffect, useRef } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";
import {
	useInvoicePermissions,
	useInvoiceQuery,
	usePayHandler,
} from "@/features/Invoice/forScreens";
import { PayableWorkObjectTypes, PaymentOverlay } from "@/features/Payment";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import type { ContentOverlayHandle } from "@/tessaline";
import { PosEvent, trackPosEvent } from "../../utils/posEvents";
import { POSPaymentView } from "./POSPaymentView";

/** One sale, which is an invoice to the rest of the business. */
export function POSPaymentViewLoader() {
	const { invoiceId = "" }: Partial<ParamsOf<"InvoiceView">> = useParams("InvoiceView");
	const query = useInvoiceQuery(invoiceId);
	const view = useRecordScreen({ id: invoiceId, record: query.data?.invoice, ...query });
	const { canViewPricing } = useInvoicePermissions();
	const overlayRef = useRef<ContentOverlayHandle>(null);
	const clientId = view.record?.client?.id;
	const openPaymentOverlay = usePayHandler(invoiceId, clientId, overlayRef);
	useHardwareBackButton();
	useEffect(() => trackPosEvent(PosEvent.ViewedPaymentDetails), []);
	return (
		<>
			<NavigationHeader />
			<POSPaymentView view={view} openPaymentOverlay={openPaymentOverlay} />
			{clientId && canViewPricing ? (
				<PaymentOverlay
					overlayRef={overlayRef}
					workObjectId={invoiceId}
					workObjectType={PayableWorkObjectTypes.INVOICE}
					clientId={clientId}
				/>
			) : null}
		</>
	);
}
