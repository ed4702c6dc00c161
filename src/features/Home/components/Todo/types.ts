import type { MessageDescriptor } from "react-intl";
import type { IconName } from "@/tessaline";
import type { useTodoItemsQuery } from "./useTodoItemsQuery";

/** What the service says about all tasks. */
export type TodoItems = ReturnType<typeof useTodoItemsQuery>;

/** A task that the list contains if it is due. */
export interface Todo {
	id: string;
	isDue: boolean;
	icon: IconName;
	title: MessageDescriptor;
	/** Mentioned in the title: how many there are. */
	number?: number;
	description?: string;
	action: () => void;
}
