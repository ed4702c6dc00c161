import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { useLocalErrorUpdaterContext, type ViewError } from "@/components/LoadAndError";
import { useFreshJob } from "@/features/Job";
import { useAddQuoteTerms, useBillJob } from "@/features/Job/forScreens";
import { getInvoiceValuesOfJob } from "@/features/LineItem";
import type { InvoiceOrigin } from "@/graphql/enums";
import { cancelledByUser } from "@/graphql/submit";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { useOpenNewInvoice } from "@/modules/MadeFrom";
import { INVOICE_CREATE_ROUTE, open } from "@/navigation/routes";
import { serviceNow } from "@/utils/network";
import { useFreshVisit, type Visit } from "./useVisitQuery";

/**
 * Bills a visit once, even if it is pressed again or an answer is lost, and shows the invoice. `onDecided` is called if
 * the user cancels.
 */
export function useGenerateInvoiceFromVisit(visit: Visit, onDecided?: () => void) {
	const navigation = useNavigation();
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(visit.job?.id ?? "");
	const fetchVisit = useFreshVisit(visit.id);
	const billJob = useBillJob();
	const addQuoteTerms = useAddQuoteTerms();
	const [since] = useState(serviceNow);

	const openNewInvoice = useOpenNewInvoice();
	const show = (invoiceId: string) => {
		onError(undefined);
		openNewInvoice(invoiceId);
	};

	/** Without line items, the user has to enter first what is billed. */
	const openForm = async () => {
		const job = await fetchJob();
		if (!job) throw new Error();
		const initialInvoice = {
			...getInvoiceValuesOfJob(await addQuoteTerms(job)),
			visitIds: [visit.id],
		};
		if (navigation.isFocused()) open(INVOICE_CREATE_ROUTE, { initialInvoice });
	};

	return useOneAtATime(async (origin: InvoiceOrigin): Promise<void> => {
		if (visit.invoice) return show(visit.invoice.id);
		try {
			if (visit.lineItems.nodes.length === 0) return await openForm();
			const invoiceId = await billJob({
				jobId: visit.job?.id ?? "",
				billedPart: { visitId: visit.id },
				seenState: { ids: [], since },
				origin,
				refreshScreen: fetchVisit,
			});
			if (invoiceId) show(invoiceId);
		} catch (error) {
			if (error === cancelledByUser) onDecided?.();
			else onError(error as ViewError);
		}
	});
}
