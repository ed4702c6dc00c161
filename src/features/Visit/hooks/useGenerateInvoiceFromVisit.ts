import { useNavigation } from "@react-navigation/native";
import { useLocalErrorUpdaterContext, type ViewError } from "@/components/LoadAndError";
import { useFreshJob } from "@/features/Job";
import { useAskWhatToBill } from "@/features/Job/forScreens";
import { invoiceOfJob } from "@/features/LineItem";
import { BillingStrategy, type InvoiceOrigin } from "@/graphql/enums";
import { useOneAtATime } from "@/hooks/useOneAtATime";
import { attemptsOnPhone, ledElsewhere, useSaveOnce } from "@/hooks/useSaveOnce";
import { INVOICE_CREATE_ROUTE, INVOICE_VIEW_ROUTE, open } from "@/navigation/routes";
import { useInvoiceCreateFromVisitsMutation } from "./useInvoiceCreateFromVisitsMutation";
import { useFreshVisit, type Visit } from "./useVisitQuery";

/**
 * Bills a visit once, whatever is pressed meanwhile and whichever answer gets lost, and shows the invoice
 * if the person is still on the visit. `onDecided` hears that he has said what to bill, or that it is billed.
 */
export function useGenerateInvoiceFromVisit(visit: Visit, onDecided?: () => void) {
	const navigation = useNavigation();
	const onError = useLocalErrorUpdaterContext();
	const fetchJob = useFreshJob(visit.job?.id ?? "");
	const { handleInvoiceCreateFromVisits } = useInvoiceCreateFromVisitsMutation();
	const fetchVisit = useFreshVisit(visit.id);
	const askWhatToBill = useAskWhatToBill();

	const show = (invoiceId: string) => {
		onError(undefined);
		if (navigation.isFocused()) open(INVOICE_VIEW_ROUTE, { invoiceId });
	};

	/** Without lines somebody has to say first what is billed. */
	const openForm = async () => {
		const job = await fetchJob();
		if (!job) throw new Error();
		if (!navigation.isFocused()) return;
		open(INVOICE_CREATE_ROUTE, {
			initialInvoice: { ...invoiceOfJob(job), visitIds: [visit.id] },
		});
	};

	const billOnce = useSaveOnce<InvoiceOrigin, string>(
		{
			async prepare() {
				// The visits of a job with one price share its lines, and they may be billed by now.
				const job = visit.job?.billingType === BillingStrategy.FIXED_PRICE ? visit.job : undefined;
				if (job) await askWhatToBill(job.id, onDecided);
			},
			save: (origin) => handleInvoiceCreateFromVisits([visit.id], origin),
			findSaved: async () => (await fetchVisit())?.invoice?.id,
		},
		attemptsOnPhone(`invoiceOfVisit:${visit.id}`),
	);

	return useOneAtATime(async (origin: InvoiceOrigin): Promise<void> => {
		if (visit.invoice) return show(visit.invoice.id);
		try {
			if (visit.lineItems.nodes.length === 0) return await openForm();
			show(await billOnce(origin));
			void fetchVisit().catch(() => undefined);
		} catch (error) {
			if (error !== ledElsewhere) onError(error as ViewError);
		}
	});
}
