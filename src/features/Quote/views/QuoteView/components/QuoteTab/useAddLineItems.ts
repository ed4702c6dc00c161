import { useIntl } from "react-intl";
import {
	type PickedLineItem,
	useLineItemProgressInvoicingScheduleUpdate,
	WorkObjectEnum,
} from "@/features/LineItem";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { navigateBack } from "@/navigation/routes";
import { removalAlert } from "@/utils/removalAlert";
import { type Quote, useFreshQuote, useQuoteLineItemCreate } from "../../../../hooks";

/**
 * What the products' list does with a choice: several are added as they are, and a single one is left to the
 * line's form. It rejects when they weren't added, and the list then says why.
 */
export function useAddLineItems({ id, signature, lineItems }: Quote) {
	const { formatMessage } = useIntl();
	const { createLineItems } = useQuoteLineItemCreate(id);
	const fetchQuote = useFreshQuote(id);
	const schedule = useLineItemProgressInvoicingScheduleUpdate({
		workObjectType: WorkObjectEnum.Quote,
	});
	const saveOnce = useSaveOnce<PickedLineItem[], unknown>({
		save: async (picked) => {
			const result = await apolloFormSubmitPromise(() => createLineItems(picked));
			schedule.handleOnCompleted(result);
			return result;
		},
		findSaved: async (picked) => {
			const known = lineItems.nodes.map((line) => line.id);
			const quote = await fetchQuote();
			const added = (quote?.lineItems.nodes ?? []).filter((line) => !known.includes(line.id));
			const isThere = picked.every(({ name }) => added.some((line) => line.name === name));
			if (isThere) schedule.handleOnCompleted({ quote });
			return isThere || undefined;
		},
	});

	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return removalAlert(formatMessage, Boolean(signature), false).then(async (isWanted) => {
			if (!isWanted) return;
			await saveOnce(selected);
			navigateBack();
		});
	};
}
