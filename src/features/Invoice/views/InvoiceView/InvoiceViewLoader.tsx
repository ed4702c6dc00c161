import { type RouteProp, useRoute } from "@react-navigation/native";
import { useRef, useState } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import { useVoiceAITabNavAnimationEnabled } from "@/hooks/useVoiceAITabNavAnimationEnabled";
import type { RouteParams } from "@/navigation/routes";
import { isNetworkFailure } from "@/utils/network";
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
	const [isDeleted, setDeleted] = useState(false);
	const { data, error, loading, refetch } = useInvoiceQuery(invoiceId, isDeleted);
	const { handleTaxRateRemove } = useInvoiceRemoveTaxRateMutation(invoiceId);
	const { canViewNotes, canEditNotes } = useInvoicePermissions();

	// While it is being deleted the invoice isn't asked for, and stays on the screen.
	const latest = useRef(data?.invoice);
	if (data) latest.current = data.invoice;
	const invoice = latest.current;

	useScreenLoadProfiling({ loading, data, error });
	// A known invoice is being fetched anew when it opens: that needs no second time.
	useRefetchOnFocus({ refetch, hasResult: !loading && Boolean(data || error) });
	useVoiceAIRefresh(refetch);
	useHardwareBackButton();
	const openPaymentOverlay = usePayHandler(invoiceId, invoice?.client?.id);

	// Without a network the app says so by itself, and the invoice is there all the same.
	const isToldElsewhere = Boolean(invoice) && isNetworkFailure(error);
	const isUnknown = Boolean(data) && !invoice;

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(invoice?.client?.phones)} />}
			/>
			<InvoiceView
				invoiceData={invoice}
				screen={screen}
				loading={loading && !invoice}
				error={isToldElsewhere ? undefined : (error ?? isUnknown)}
				openPaymentOverlay={openPaymentOverlay}
				onTaxRateRemove={handleTaxRateRemove}
				notesPermissions={{ canViewNotes, canEditNotes }}
				refetchInvoice={refetch}
				tabNavAnimationEnabled={useVoiceAITabNavAnimationEnabled()}
				isDeleted={isDeleted}
				setDeleted={setDeleted}
			/>
		</>
	);
}
