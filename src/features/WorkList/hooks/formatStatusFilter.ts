import type { IntlShape } from "react-intl";
import { getStatusLabel } from "@/utils/getStatusLabel";
import type { StatusFilter } from "../workLists";

/** The text of a status, on its chip and above its list. */
export function formatStatusFilter(
	{ type, label, recordType }: StatusFilter,
	formatMessage: IntlShape["formatMessage"],
): string {
	if (label) return formatMessage(label);
	return getStatusLabel(type, formatMessage, recordType)?.statusLabel ?? type;
}
