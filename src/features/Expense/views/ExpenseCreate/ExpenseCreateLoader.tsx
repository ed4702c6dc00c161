import { useState } from "react";
import { useIntl } from "react-intl";
import { useModalTitle } from "@/components/NavigationHeader";
import { useNewAccountViewPageTracking } from "@/hooks/useNewAccountViewPageTracking";
import { useShouldKeepWaiting } from "@/hooks/useShouldKeepWaiting";
import { useParams } from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { VIEWED_EXPENSE_CREATION } from "@/utils/analytics";
import { ExpenseErrorFeedback } from "../../components";
import { ExpenseCreate } from "./ExpenseCreate";
import { messages } from "./messages";
import { useExpenseCreateData } from "./useExpenseCreateData";

/** A new expense, with the options that the user has. */
export function ExpenseCreateLoader() {
	const { formatMessage } = useIntl();
	const { source } = useParams("ExpenseCreate");
	const canViewLinkedJobs = useAuthorize().can("viewJobs");
	const { users, accountingCodes, loading, error, refetch } = useExpenseCreateData();
	const isWaiting = useShouldKeepWaiting(loading);
	// What was typed stays, even if the options can't be loaded.
	const [isOpen, setIsOpen] = useState(false);
	if (!isOpen && !isWaiting && !error) setIsOpen(true);
	useModalTitle(formatMessage(messages.ExpenseCreate));
	useNewAccountViewPageTracking({ name: VIEWED_EXPENSE_CREATION, trackSource: source });

	if (error && !isOpen)
		return <ExpenseErrorFeedback onRefreshPress={() => void refetch().catch(() => undefined)} />;
	return (
		<ExpenseCreate
			canViewLinkedJobs={canViewLinkedJobs}
			initialLoading={isWaiting}
			users={users}
			accountingCodes={accountingCodes}
		/>
	);
}
