import { useMemo } from "react";
import { useIntl } from "react-intl";
import { useFormattedDateText } from "@/hooks/useAccountFormats";
import type { Transaction } from "../../transactions";
import { messages } from "./messages";
import { hasReceipt, wordsOf } from "./transactionItemMapper";

export type ListItem =
	| { kind: "heading" | "day"; id: string; title: string; isFirst?: boolean }
	| {
			kind: "row";
			id: string;
			title?: string;
			subtitle?: string;
			amount: number | null;
			/** Undefined without a receipt: the row can't be pressed then. */
			transaction?: Transaction;
			/** Whether another row is above it. */
			hasLine: boolean;
	  };

/** Pending transactions first, then completed ones by day. */
export function useListItems(
	posted: readonly Transaction[] = [],
	pending: readonly Transaction[] = [],
): ListItem[] {
	const { formatMessage, locale } = useIntl();
	const formatDate = useFormattedDateText();
	return useMemo(() => {
		const items: ListItem[] = [];
		const heading = (id: string, title: string) =>
			items.push({ kind: "heading", id, title, isFirst: !items.length });
		const row = (transaction: Transaction) =>
			items.push({
				kind: "row",
				id: transaction.id,
				...wordsOf(transaction, formatMessage),
				amount: transaction.amount,
				transaction: hasReceipt(transaction) ? transaction : undefined,
				hasLine: items.at(-1)?.kind === "row",
			});

		if (pending.length) heading("pending", formatMessage(messages.pendingTransactionsHeading));
		for (const transaction of pending) row(transaction);

		if (posted.length) heading("recent", formatMessage(messages.postedTransactionsHeading));
		let lastDay: string | undefined;
		for (const transaction of posted) {
			const day = formatDate(transaction.statusUpdatedAt, "shorthand", locale);
			if (day !== lastDay) items.push({ kind: "day", id: `${day} ${transaction.id}`, title: day });
			lastDay = day;
			row(transaction);
		}
		return items;
	}, [posted, pending, formatMessage, formatDate, locale]);
}
