import type { ComponentProps } from "react";
import { useIntl } from "react-intl";
import { useEmptyContent } from "@/components/SearchableList";
import { useCreateRights } from "@/modules/CreateSources";
import type { EmptyState } from "@/tessaline";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { messages } from "../messages";
import {
	type StatusFilter,
	WORK_LIST_QUERY_TYPES,
	type WorkList,
	type WorkListType,
} from "../workLists";
import { createFromList } from "./createFromList";

/** The text of a status, on its chip and above its list. */
export const statusText = (
	{ type, label, record }: StatusFilter,
	formatMessage: ReturnType<typeof useIntl>["formatMessage"],
): string =>
	label ? formatMessage(label) : (getStatusLabel(type, formatMessage, record)?.statusLabel ?? type);

const singularize = (label: string) => label.slice(0, -1);

interface EmptyWorkList {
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
}: EmptyWorkList): ComponentProps<typeof EmptyState> {
	const { formatMessage } = useIntl();
	const rights = useCreateRights();
	const problem = useEmptyContent({ deviceIsOnline, error });
	const { label, emptyResult, statusFilters }: WorkList = WORK_LIST_QUERY_TYPES[type];
	if (!deviceIsOnline || error) return problem;
	if (searchString) {
		const searchContext = singularize(label) || "nothing";
		return { title: formatMessage(messages.noMatch, { searchString, searchContext }) };
	}
	const { icon, title, description, button } = emptyResult;
	const status = statusFilters.find((filter) => filter.type === statusFilter);
	if (status)
		return {
			icon,
			title: formatMessage(messages.noneWithStatus, {
				displayLabel: label,
				status: statusText(status, formatMessage),
			}),
		};
	const mayCreate = (rights as Partial<Record<string, boolean>>)[label];
	return {
		icon,
		title: formatMessage(title),
		description: formatMessage(description),
		secondaryAction:
			button && mayCreate
				? { label: formatMessage(button), onPress: () => createFromList(type), ...create }
				: undefined,
	};
}
