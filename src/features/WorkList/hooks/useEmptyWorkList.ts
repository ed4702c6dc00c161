import type { ComponentProps } from "react";
import { useIntl } from "react-intl";
import { useEmptyContent } from "@/components/SearchableList";
import { useCreateRights } from "@/modules/CreateSources";
import type { EmptyState } from "@/tessaline";
import { messages } from "../messages";
import { WORK_LIST_QUERY_TYPES, type WorkList, type WorkListType } from "../workLists";
import { createFromList } from "./createFromList";
import { formatStatusFilter } from "./formatStatusFilter";

/** The lists' English labels all end with "s". */
const singularize = (label: string) => label.slice(0, -1);

interface EmptyWorkListOptions {
	type: WorkListType;
	statusFilter?: string;
	deviceIsOnline: boolean;
	error: boolean;
	searchTerm: string;
	/** Replaces the type's usual way to create a record; shown to users with the right to it. */
	create?: { label?: string; onPress: () => void };
}

/** What a work list shows when it is empty, with a button for its first record. */
export function useEmptyWorkList({
	type,
	statusFilter,
	deviceIsOnline,
	error,
	searchTerm: searchString,
	create,
}: EmptyWorkListOptions): ComponentProps<typeof EmptyState> {
	const { formatMessage } = useIntl();
	const createRights: Partial<Record<string, boolean>> = useCreateRights();
	const problemContent = useEmptyContent({ deviceIsOnline, error });
	const { label, emptyResult, statusFilters }: WorkList = WORK_LIST_QUERY_TYPES[type];
	if (!deviceIsOnline || error) return problemContent;
	if (searchString) {
		const searchContext = singularize(label) || "nothing";
		return { title: formatMessage(messages.noMatch, { searchString, searchContext }) };
	}
	const { icon, title, description, button } = emptyResult;
	const selectedFilter = statusFilters.find((filter) => filter.type === statusFilter);
	if (selectedFilter)
		return {
			icon,
			title: formatMessage(messages.noneWithStatus, {
				displayLabel: label,
				status: formatStatusFilter(selectedFilter, formatMessage),
			}),
		};
	const canCreate = createRights[label];
	const createButton = button && {
		label: formatMessage(button),
		onPress: () => createFromList(type),
		...create,
	};
	return {
		icon,
		title: formatMessage(title),
		description: formatMessage(description),
		secondaryAction: canCreate ? createButton : undefined,
	};
}
