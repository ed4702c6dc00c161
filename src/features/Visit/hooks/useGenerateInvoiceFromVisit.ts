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

/** Bills a visit once, even if the button is pressed again or a response is lost, and shows the invoice. */
export function useGenerateInvoiceFromVisit(visit: Visit, onCancel: () => void) {
	const navigation = useNavigation();
	const setScreenError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(visit.job?.id ?? "");
	const fetchVisit = useFreshVisit(visit.id);
	const billJob = useBillJob();
	const addQuoteTerms = useAddQuoteTerms();
	const [openedAt] = useState(serviceNow);

	const openNewInvoice = useOpenNewInvoice();
	const showInvoice = (invoiceId: string) => {
		setScreenError(undefined);
		openNewInvoice(invoiceId);
	};

	/** Without line items, the user has to enter first what is billed. */
	const openInvoiceForm = async () => {
		const job = await fetchJob();
		// Without a message, the screen's banner shows its default text.
		if (!job) throw new Error();
		const jobWithQuoteTerms = await addQuoteTerms(job);
		const initialInvoice = {
			...getInvoiceValuesOfJob(jobWithQuoteTerms),
			visitIds: [visit.id],
		};
		if (navigation.isFocused()) open(INVOICE_CREATE_ROUTE, { initialInvoice });
	};

	return useOneAtATime(async (origin: InvoiceOrigin): Promise<void> => {
		if (visit.invoice) return showInvoice(visit.invoice.id);
		try {
			if (visit.lineItems.nodes.length === 0) return await openInvoiceForm();
			const invoiceId = await billJob({
				jobId: visit.job?.id ?? "",
				billedPart: { visitId: visit.id },
				seenState: { ids: [], since: openedAt },
				origin,
				refreshScreen: fetchVisit,
			});
			if (invoiceId) showInvoice(invoiceId);
		} catch (error) {
			if (error === cancelledByUser) onCancel();
			else setScreenError(error as ViewError);
		}
	});
}
