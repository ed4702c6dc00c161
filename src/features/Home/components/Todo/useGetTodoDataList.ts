/*
 * Builds the rows of the to-do list. One result of useTodoItemsQuery feeds the three task hooks,
 * and their due tasks are translated into rows.
 */
import { useIntl } from "react-intl";
import type { IconName } from "@/tessaline";
import { usePaymentTodos } from "./usePaymentTodos";
import { useSetupTodos } from "./useSetupTodos";
import { useTodoItemsQuery } from "./useTodoItemsQuery";
import { useWorkTodos } from "./useWorkTodos";

export interface TodoRow {
	id: string;
	icon: IconName;
	title: string;
	description?: string;
	action?: () => void;
}

/** What the business has to do, most urgent first. */
export function useGetTodoDataList() {
	const { formatMessage } = useIntl();
	const todoItems = useTodoItemsQuery();
	const paymentTodos = usePaymentTodos(todoItems);
	const workTodos = useWorkTodos(todoItems);
	const setupTodos = useSetupTodos(todoItems);

	// The order of the spreads is the order on screen: payments, work, then setup.
	const todoData = [...paymentTodos, ...workTodos, ...setupTodos]
		.filter(({ isDue }) => isDue)
		.map(
			({ id, icon, title, number, description, action }): TodoRow => ({
				id,
				icon,
				title: formatMessage(title, { number }),
				description,
				action,
			}),
		);
	// Undefined stands for "not known yet", whereas an empty array means that nothing is due.
	const { isLoaded, loading, error } = todoItems;
	return { todoData: isLoaded ? todoData : undefined, loading, error };
}
