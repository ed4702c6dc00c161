import { useQuery } from "@apollo/client/react";
import { useIntl } from "react-intl";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { EXPENSE_QUERY } from "./documents";
import { ExpenseView } from "./ExpenseView";
import { messages } from "./messages";

/** Fetches the expense, and shows the cached one at once. */
export function ExpenseViewLoader() {
	const { formatMessage } = useIntl();
	const { expenseId: id = "" }: Partial<ParamsOf<"ExpenseView">> = useParams("ExpenseView");
	const { data, error, loading, refetch } = useQuery(EXPENSE_QUERY, {
		variables: { id },
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
		skip: !id,
	});
	const view = useRecordScreen({ id, record: data?.expense, data, error, loading, refetch });
	return (
		<>
			<NavigationHeader title={formatMessage(messages.showExpenseTitle)} />
			<ExpenseView view={view} />
		</>
	);
}
