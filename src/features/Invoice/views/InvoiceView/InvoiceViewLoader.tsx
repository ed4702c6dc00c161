import { type RouteProp, useRoute } from "@react-navigation/native";
import { useRef, useState } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";

import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { useScreenLoadProfiling } from "@/hooks/useScreenLoadProfiling";
import { useVoiceAIRefresh } from "@/hooks/useVoiceAIRefresh";
import type { RouteParams } from "@/navigation/routes";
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
	const { invoiceId, screen, allowTabNavAnimation = true } = params;
	const [isDeleted, setDeleted] = useState(false);
	const [isPulled, setPulled] = useState(false);
	const { data, error, loading, refetch } = useInvoiceQuery(invoiceId, isDeleted);
	const { handleTaxRateRemove } = useInvoiceRemoveTaxRateMutation(invoiceId);
	const { canViewNotes, canEditNotes } = useInvoicePermissions();

	// While it is being deleted the invoice isn't asked for, and stays on the screen.
	const latest = useRef(data?.invoice);
	if (data) latest.current = data.invoice;
	const invoice = latest.current;

	useScreenLoadProfiling({ loading, data, error });
	useRefetchOnFocus({ refetch, hasResult: Boolean(data || error) });
	useVoiceAIRefresh(refetch);
	useHardwareBackButton();
	const openPaymentOverlay = usePayHandler(invoiceId, invoice?.client?.id);

	const pull = async () => {
		setPulled(true);
		await refetch().catch(() => undefined);
		setPulled(false);
	};
	return (
		<>
			<NavigationHeader />
			<InvoiceView
				invoiceData={invoice}
				screen={screen}
				loading={isDeleted || (loading && !invoice)}
				refreshing={isPulled}
				error={error}
				openPaymentOverlay={openPaymentOverlay}
				onTaxRateRemove={handleTaxRateRemove}
				notesPermissions={{ canViewNotes, canEditNotes }}
				refetchInvoice={pull}
				tabNavAnimationEnabled={allowTabNavAnimation}
				isDeleted={isDeleted}
				setDeleted={setDeleted}
			/>
		</>
	);
}
