import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { JOB_CREATE_JOB_FORM_SELECT_QUERY } from "@/graphql/documents";
import {
	ACCOUNT_ARRIVAL_WINDOW_SETTINGS,
	ACCOUNTING_CODES_QUERY,
	BLANK_CLIENT,
	EXPENSE_CREATE_INITIAL_DATA,
	GET_QUOTE_TEMPLATES,
	INVOICES_AND_QUOTES_COUNT_QUERY,
	JOBS_COUNT_QUERY,
	REQUEST_SETTINGS_QUERY,
} from "@/graphql/documents/newWork";
import { CustomFieldAppliesTo } from "@/graphql/enums";
import { CUSTOM_FIELD_CONFIGURATIONS_QUERY } from "@/hooks/useCustomFieldConfigurationsQuery";
import { DEFAULT_PAYMENT_OPTIONS_QUERY } from "@/hooks/useDefaultPaymentOptionsQuery";
import { useCreateRights, useQuotePermissions } from "@/modules/CreateSources";
import { useAccountContext } from "@/providers/Account";
import { useAuthorize } from "@/providers/Authorization";
import { useUserContext } from "@/providers/User";

/**
 * Prefetches the queries of the menu's forms while the user chooses an entry. Otherwise a new job, quote or invoice
 * begins with a spinner if answers take 300 ms.
 */
export function usePrefetchForms(): void {
	const client = useApolloClient();
	const { clients, jobs, quotes, invoices, requests, expenses } = useCreateRights();
	const { allowPaymentToggling } = useAccountContext().account;
	const { admin } = useUserContext().user;
	const { can } = useAuthorize();
	const { quoteTemplatesEnabled } = useQuotePermissions();
	// biome-ignore lint/correctness/useExhaustiveDependencies: runs once each time the menu opens
	useEffect(() => {
		const prefetch = <Data, Variables extends OperationVariables>(
			isNeeded: boolean,
			query: TypedDocumentNode<Data, Variables>,
			variables: Variables,
		) => {
			// The form repeats a query that failed.
			if (isNeeded) client.query({ query, variables }).catch(() => undefined);
		};
		const { ALL_JOBS, ALL_QUOTES, ALL_INVOICES } = CustomFieldAppliesTo;
		prefetch(clients, BLANK_CLIENT, {});
		prefetch(jobs, CUSTOM_FIELD_CONFIGURATIONS_QUERY, { model: ALL_JOBS });
		prefetch(jobs, JOB_CREATE_JOB_FORM_SELECT_QUERY, { canViewJobForms: can("viewJobForms") });
		prefetch(jobs, ACCOUNT_ARRIVAL_WINDOW_SETTINGS, {});
		prefetch(jobs && admin, JOBS_COUNT_QUERY, {});
		prefetch(quotes, CUSTOM_FIELD_CONFIGURATIONS_QUERY, { model: ALL_QUOTES });
		prefetch(quotes && quoteTemplatesEnabled, GET_QUOTE_TEMPLATES, {});
		prefetch(invoices, CUSTOM_FIELD_CONFIGURATIONS_QUERY, { model: ALL_INVOICES });
		prefetch((quotes || invoices) && admin, INVOICES_AND_QUOTES_COUNT_QUERY, {});
		prefetch((quotes || invoices) && allowPaymentToggling, DEFAULT_PAYMENT_OPTIONS_QUERY, {});
		prefetch(requests, REQUEST_SETTINGS_QUERY, {});
		const canManageExpenses = can("manageExpenses");
		prefetch(expenses, EXPENSE_CREATE_INITIAL_DATA, { canManageExpenses });
		prefetch(expenses, ACCOUNTING_CODES_QUERY, {});
	}, []);
}
