import { useIntl } from "react-intl";
import { useCreateRights, useQuoteTemplateListNavigation } from "@/modules/CreateSources";
import {
	CLIENT_CREATE_ROUTE,
	EXPENSE_CREATE_ROUTE,
	INVOICE_CREATE_ROUTE,
	JOB_CREATE_ROUTE,
	JobCreateSourceEnum,
	open,
	REQUEST_CREATE_ROUTE,
	TASK_CREATE_ROUTE,
	TaskCreateOrigin,
} from "@/navigation/routes";
import type { ColorName, IconName } from "@/tessaline";
import { messages } from "./messages";

interface QuickCreateItem {
	title: string;
	icon: IconName;
	iconColor?: ColorName;
	isEmphasized?: boolean;
	onChoose: () => void;
}

/** The records that the user may create, from top to bottom. The most frequent ones are nearest to the thumb. */
export function useQuickCreateItems(): QuickCreateItem[] {
	const { formatMessage } = useIntl();
	const rights = useCreateRights();
	const { navigateToQuoteTemplateList } = useQuoteTemplateListNavigation();
	const items: (QuickCreateItem & { isAllowed: boolean })[] = [
		{
			isAllowed: rights.expenses,
			title: formatMessage(messages.expense),
			icon: "expense",
			onChoose: () => open(EXPENSE_CREATE_ROUTE, { source: "Quick Create" }),
		},
		{
			isAllowed: rights.tasks,
			title: formatMessage(messages.task),
			icon: "task",
			onChoose: () => open(TASK_CREATE_ROUTE, { origin: TaskCreateOrigin.TASK_QUICK_CREATE }),
		},
		{
			isAllowed: rights.invoices,
			title: formatMessage(messages.invoice),
			icon: "invoice",
			onChoose: () => open(INVOICE_CREATE_ROUTE, {}),
		},
		{
			isAllowed: rights.quotes,
			title: formatMessage(messages.quote),
			icon: "quote",
			iconColor: "quote",
			onChoose: () => void navigateToQuoteTemplateList(),
		},
		{
			isAllowed: rights.requests,
			title: formatMessage(messages.request),
			icon: "request",
			iconColor: "request",
			onChoose: () => open(REQUEST_CREATE_ROUTE),
		},
		{
			isAllowed: rights.clients,
			title: formatMessage(messages.client),
			icon: "person",
			onChoose: () => open(CLIENT_CREATE_ROUTE),
		},
		{
			isAllowed: rights.jobs,
			title: formatMessage(messages.job),
			icon: "job",
			isEmphasized: true,
			onChoose: () =>
				open(JOB_CREATE_ROUTE, { source: JobCreateSourceEnum.DEFAULT, useFormCache: true }),
		},
	];
	return items.flatMap(({ isAllowed, ...item }) => (isAllowed ? [item] : []));
}
